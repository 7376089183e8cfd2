import blobUtil from 'react-native-blob-util';

export async function clearCache(): Promise<void> {
  const { fs } = blobUtil;
  const names = await fs.ls(fs.dirs.CacheDir);
  await Promise.all(names.map((name) => fs.unlink(`${fs.dirs.CacheDir}/${name}`)));
}
