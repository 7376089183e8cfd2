// Runs an Android bundle against the stand-in native side, with real requests to the sandbox.
const { randomUUID, webcrypto } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const vm = require('node:vm');
const { createClock } = require('./clock');

/** How long the phone is left alone after a touch, for what moves and loads then. */
const SETTLING_MS = 1500;

/** The native side, in the order in which its parts need each other. */
const WORLD = ['engine', 'animated', 'network', 'modules', 'expo', 'renderer'];

const textOf = (node) =>
  node.viewName === 'RCTRawText' ? node.props.text : node.children.map(textOf).join('');
/** A view goes by its label as well as by the text that it shows. */
const isCalled = (node, name) =>
  [node.props.accessibilityLabel, textOf(node)].some((text) =>
    name.test((text ?? '').replace(/\s+/g, ' ').trim()),
  );
const isField = ({ viewName }) => /TextInput/.test(viewName);
const allOf = (nodes) => nodes.flatMap((node) => [node, ...allOf(node.children)]);

/** `screen` measures the tree (see layout.js); `home` is the address of the first hosted page. */
function createPhone({ bundle, device, screen, home }) {
  const pages = new Map();
  const told = new Map();
  const log = [];
  const { now, setTimer, clearTimer, waitFor, pass } = createClock();
  let frames = {};
  let hasChanged = false;

  const note = (kind, text) => log.push(`${kind}: ${String(text)}`);
  const guarded = (run) => () => {
    try {
      run();
    } catch (error) {
      note('error', error?.stack ?? error);
    }
  };

  const later = (run, ms) => setTimer(guarded(run), ms);

  async function request(url, method, headers, body) {
    // A real phone refuses such a header; Node would quietly turn it into text.
    for (const [name, value] of headers) {
      if (typeof value !== 'string') note('error', `The header ${name} for ${url} is no text`);
    }
    const answer = await fetch(url, { method, headers, body: body && Buffer.from(body) });
    const { status, url: last } = answer;
    return { status, url: last, headers: [...answer.headers], text: await answer.text() };
  }

  const host = {
    now,
    log: note,
    uuid: randomUUID,
    encode: (text) => Array.from(new TextEncoder().encode(text)),
    decode: (bytes, ...settings) => new TextDecoder(...settings).decode(Uint8Array.from(bytes)),
    atob,
    btoa,
    base64: (text) => Buffer.from(text).toString('base64'),
    setTimeout: later,
    clearTimeout: clearTimer,
    fetch: (...details) => waitFor(request(...details)),
    loadFont: screen.loadFont,
    parentOf: (tag) => nodes().find(({ children }) => children.some((child) => child.tag === tag)),
    frameOf: (tag) => frames[tag] ?? [0, 0, device.width, 44],
    treeChanged: () => {
      if (!hasChanged) later(followTree, 10);
      hasChanged = true;
    },
    command: (node, name, [script] = []) => {
      const page = pages.get(node?.tag);
      if (page && name === 'injectJavaScript') page.run(script);
    },
  };

  const world = vm.createContext({ device, host });
  for (const part of WORLD) {
    const filename = join(__dirname, `world/${part}.js`);
    vm.runInContext(readFileSync(filename, 'utf8'), world, { filename });
  }

  const tree = () => Object.values(world.roots)[0] ?? [];
  const nodes = () => allOf(tree());
  const emit = (node, type, event = {}) => {
    const latest = nodes().find(({ tag }) => tag === node.tag) ?? node;
    world.sendEvent(latest.instance, type, event);
  };

  /** After each change a phone measures its views, tells those that listen, and opens web pages. */
  function followTree() {
    hasChanged = false;
    frames = screen.layout(tree());
    const present = nodes();
    for (const node of present) {
      const { frame, tag, props, viewName } = node;
      if (props.onLayout && frame && told.get(tag) !== JSON.stringify(frame)) {
        told.set(tag, JSON.stringify(frame));
        emit(node, 'topLayout', { layout: frame, target: tag });
      }
      if (viewName === 'RNCWebView' && !pages.has(tag)) openPage(node);
    }
    const tags = new Set(present.map(({ tag }) => tag));
    for (const tag of pages.keys()) if (!tags.has(tag)) pages.delete(tag);
  }

  // ---- Web pages. None is drawn: the phone itself speaks for a hosted page.
  function openPage(node) {
    const { uri, html, baseUrl } = node.props.newSource ?? {};
    const url = uri ?? baseUrl ?? 'about:blank';
    const event = { url, loading: false, title: '', canGoBack: false, canGoForward: false };
    const say = (data) => emit(node, 'topMessage', { ...event, data });
    // The invisible page that encrypts requests for the application is run for real.
    const isOwn = html?.includes('jwe_st');
    const page = { url, isHosted: !isOwn && /^https?:/.test(url), say, answers: new Map() };
    page.run = (script) => takeAnswer(page, script);
    pages.set(node.tag, page);
    emit(node, 'topLoadingStart', { ...event, loading: true, navigationType: 'other' });
    if (isOwn) runScript(page, html, baseUrl);
    else later(() => emit(node, 'topLoadingFinish', event), 30);
  }

  function runScript(page, html, baseURI) {
    const { CryptoKey } = webcrypto;
    const subtle = new Proxy(webcrypto.subtle, {
      get:
        (cipher, name) =>
        (...input) =>
          waitFor(cipher[name](...input)),
    });
    const crypto = { subtle, getRandomValues: (values) => webcrypto.getRandomValues(values) };
    const fetchText = async (url) => {
      const { status, text } = await waitFor(request(url, 'GET', []));
      return { ok: status === 200, status, text: async () => text };
    };
    const own = vm.createContext({
      ...{ TextEncoder, TextDecoder, crypto, CryptoKey, atob, btoa, URL, structuredClone, console },
      ...{ fetch: fetchText, setTimeout: later, clearTimeout: clearTimer },
      // The cryptography answers objects of these classes: with its own, the script wouldn't know them.
      ...{ Uint8Array, ArrayBuffer, Date, Promise, Error, TypeError, Object, JSON },
      document: { baseURI, cookie: '' },
      ReactNativeWebView: { postMessage: page.say },
    });
    const [, script] = /<script>([\s\S]*)<\/script>/.exec(html);
    page.run = (more) => guarded(() => vm.runInContext(more, own))();
    page.run(`globalThis.window = globalThis.self = globalThis;${script}`);
  }

  function takeAnswer(page, script) {
    const onMessageFromRN = (message) => {
      const { id, payload } = JSON.parse(message);
      page.answers.get(id)?.(payload);
      page.answers.delete(id);
    };
    vm.runInNewContext(script, { window: { onMessageFromRN }, location: new URL(page.url) });
  }

  /** Sends the application a request, as its hosted home page does. */
  function tell(type, fnParams, takeAnswer = () => {}) {
    const hosted = [...pages.values()].filter(({ isHosted }) => isHosted);
    const page = hosted.find(({ url }) => url === home) ?? hosted.at(-1);
    const id = randomUUID();
    page.answers.set(id, takeAnswer);
    page.say(JSON.stringify({ id, type, fnParams }));
  }

  async function ask(type, fnParams) {
    let answer;
    tell(type, fnParams, (payload) => {
      answer = { payload };
    });
    const { payload } = await until(() => answer, `an answer to ${type}`);
    if (payload?.$isError) throw new Error(`${type}: ${JSON.stringify(payload)}`);
    return payload;
  }

  // ---- What a script of one's own needs
  async function until(test, what, ms = 30_000) {
    for (const end = now() + ms; now() < end; await pass(50)) {
      const result = test();
      if (result) return result;
    }
    throw new Error([`Waited in vain for ${what}`, ...log.slice(-5)].join('\n'));
  }

  /** The newest button whose name matches: what lies on top was made last. */
  const find = (name) =>
    nodes().findLast((node) => node.props.onClick && !isField(node) && isCalled(node, name));

  async function press(name) {
    emit(await until(() => find(name), `a button ${name}`), 'topClick');
    await pass(SETTLING_MS);
  }

  async function type(name, text) {
    const isNamed = (node) => isField(node) && isCalled(node, name);
    const field = await until(() => nodes().findLast(isNamed), `a field ${name}`);
    emit(field, 'topChange', { text, target: field.tag, eventCount: 1 });
    await pass(100);
  }

  async function signIn(documentNumber) {
    await until(() => [...pages.values()].some(({ isHosted }) => isHosted), 'the login page');
    const member = { documentType: 'CC', documentNumber, password: 'Sandbox.2026' };
    await ask('postLogin', { data: member });
    // The home replaces the page that asks, so no answer is waited for.
    tell('loggin');
    await until(() => find(/^Menú$/), 'the home');
  }

  /** A finger on no button: a phone that nobody touches logs its member out. */
  function touch() {
    const node = nodes().find(({ viewName }) => viewName === 'RNSScreenStack');
    if (!node) return;
    const point = { identifier: 0, target: node.tag, pageX: 1, pageY: 1, timestamp: now() };
    emit(node, 'topTouchStart', { ...point, touches: [point], changedTouches: [point] });
    emit(node, 'topTouchEnd', { ...point, touches: [], changedTouches: [point] });
  }

  const topWindow = () => nodes().findLast(({ viewName }) => viewName === 'ModalHostView');

  /** The name of the screen on top. */
  const route = () =>
    nodes()
      .findLast(({ viewName }) => viewName === 'RNSScreen')
      ?.props.screenId?.replace(/-.*/, '');

  async function open(name, params = {}) {
    touch();
    tell('navigate', { type: 'navigate', view: name, params });
    await pass(SETTLING_MS);
  }

  /** Leaves whatever lies over the screen, then goes to the first tab. */
  async function goHome() {
    const wayOut = /^(Cerrar|Cancelar|ACEPTAR|Terminar el recorrido)$/;
    for (let left = 5; left > 0 && (topWindow() || find(wayOut)); left -= 1) {
      if (find(wayOut)) await press(wayOut);
      else {
        emit(topWindow(), 'topRequestClose');
        await pass(SETTLING_MS);
      }
    }
    const tab = nodes().findLast((node) => node.props.role === 'tab' && textOf(node) === 'Inicio');
    if (tab) emit(tab, 'topClick');
    await pass(SETTLING_MS);
  }

  vm.runInContext(bundle, world, { filename: 'bundle.js' });
  const start = { rootTag: 1, initialProps: {}, fabric: true };
  world.callable.AppRegistry().runApplication('main', start);

  const { animatedProps } = world;
  const tools = { tree, nodes, emit, ask, until, pass, animatedProps };
  return { log, find, press, type, signIn, open, goHome, route, ...tools };
}

module.exports = { allOf, createPhone, textOf };
