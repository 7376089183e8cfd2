// React Native's requests, and the contents that it keeps on the native side until they are read.
(() => {
  const { host } = globalThis;
  const contents = new Map();
  const tell = (name, ...args) => globalThis.callable.RCTDeviceEventEmitter().emit(name, args);

  function keep(text) {
    const blobId = host.uuid();
    contents.set(blobId, text);
    return { blobId, offset: 0, size: text.length };
  }

  async function answer(id, request, responseType) {
    try {
      const { status, url, headers, text } = await host.fetch(...request);
      tell('didReceiveNetworkResponse', id, status, Object.fromEntries(headers), url);
      tell('didReceiveNetworkData', id, responseType === 'blob' ? keep(text) : text);
      tell('didCompleteNetworkResponse', id, null, false);
    } catch (error) {
      tell('didCompleteNetworkResponse', id, String(error), false);
    }
  }

  const bodyOf = ({ string, blob, formData }) =>
    string ?? (blob ? contents.get(blob.blobId) : formData && JSON.stringify(formData));

  globalThis.networkModules = {
    Networking: {
      sendRequest: (method, url, id, headers, data, responseType) => {
        answer(id, [url, method, headers, bodyOf(data)], responseType);
      },
    },
    BlobModule: {
      constants: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null },
      createFromParts: (parts, blobId) => {
        const texts = parts.map(({ type, data }) =>
          type === 'string' ? data : contents.get(data.blobId),
        );
        contents.set(blobId, texts.join(''));
      },
    },
    FileReaderModule: {
      readAsText: async ({ blobId }) => contents.get(blobId),
      readAsDataURL: async ({ blobId }) => `data:;base64,${host.base64(contents.get(blobId))}`,
    },
  };
})();
