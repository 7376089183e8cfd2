/*
 * Simulates a phone as one mutable object, phone, and replaces the native packages with mocks that
 * consult it when they are called, so a test's change counts from the next call on. Passwords,
 * guarded entries and files live in Maps on that object, which lets a test prepare or inspect them
 * directly. resetPhone refills the same object between tests, and setOnline is the way to change
 * the connection so that listeners hear of it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { SecureStoreOptions as MockOptions } from 'expo-secure-store';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { removeProtected } from '@/platform/protected-store';
import type { Access, BiometryType, Picture } from '@/platform/types';

/*
 * The phone that tests run on. The application's own code runs down to the packages that talk to
 * the system: these are replaced here, and a test steers them through `phone`.
 */

/** A document as another application offers it: that may leave out the size or the type. */
interface OfferedDocument {
  uri: string;
  name: string;
  size: number | null;
  type: string | null;
}

/** The phone's window, without the system's bars. */
export const WINDOW = {
  frame: { x: 0, y: 0, width: 360, height: 740 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

interface Coordinates {
  latitude: number;
  longitude: number;
}

/**
 * A function rather than a constant, so that every reset gets new Maps and nothing stored by an
 * earlier test shines through.
 */
const newPhone = () => ({
  /** What the phone's sensor reads, and how its next touch ends. */
  biometry: 'TouchID' as BiometryType | null,
  finger: 'accepted' as 'accepted' | 'cancelled' | 'refused',
  /** How many fingers its owner has enrolled so far. */
  fingers: 1,
  /** The credential store: passwords by service. */
  credentials: new Map<string, string>(),
  /** Android's store for what only a finger unlocks, with the number of fingers enrolled at the time. */
  guarded: new Map<string, { value: string; fingers?: number }>(),
  /** The hosts that it trusts only with their known keys. */
  pinned: [] as string[],
  isOnline: true,
  location: 'granted' as Access,
  /** What its owner answers when he is asked for it. Without one the phone answers by itself. */
  locationAnswer: undefined as Access | undefined,
  /** Null where there is no signal. */
  position: { latitude: 4.711, longitude: -74.0721 } as Coordinates | null,
  camera: 'granted' as Access,
  /** What the member chooses next; null when he changes his mind. */
  picture: null as Omit<Picture, 'base64'> | null,
  document: null as OfferedDocument | null,
  /** Contents in Base64 by path. */
  files: new Map<string, string>(),
  /** Nothing more can be stored. */
  isFull: false,
});

/**
 * Subscriptions outlast resetPhone, which sets isOnline back without telling them.
 */
const mockConnectionListeners = new Set<(state: object) => void>();

export const phone = newPhone();
/**
 * Jest lifts jest.mock calls above the imports and lets their factories use outer variables only
 * if the names begin with "mock". This is the same object under such a name, so phone must be
 * changed in place.
 */
const mockPhone = phone;

/** As after the application was removed and installed anew. */
export async function resetPhone(): Promise<void> {
  await AsyncStorage.clear();
  // Tokens are also remembered in memory.
  for (const service of [...phone.credentials.keys()]) {
    // Has to run while the credentials are still there to name the entries: of "secret/a/b" the
    // third part, "b", is handed on. The loop walks over a copy of the keys, as removing may
    // change the Map.
    if (service.startsWith('secret/')) await removeProtected(service.split('/')[2]);
  }
  // Assigning into the old object keeps mockPhone and the mocks pointing at the current state.
  Object.assign(phone, newPhone());
}

const mockConnection = () => ({
  type: mockPhone.isOnline ? 'wifi' : 'none',
  isConnected: mockPhone.isOnline,
  isInternetReachable: mockPhone.isOnline,
  details: mockPhone.isOnline ? { ipAddress: '10.0.0.7' } : null,
});

export function setOnline(isOnline: boolean): void {
  // Set before the listeners are told, because mockConnection builds their message from it.
  phone.isOnline = isOnline;
  for (const listener of mockConnectionListeners) listener(mockConnection());
}

/**
 * Only "blocked" rules out asking again; any other access that isn't granted is a refusal that may
 * still be reversed.
 */
const mockPermission = (access: Access) => ({
  granted: access === 'granted',
  canAskAgain: access !== 'blocked',
  status: access === 'granted' ? 'granted' : 'denied',
});

/**
 * There is no entry for "accepted", so whoever looks up a failure must rule that out first.
 */
const mockFingerFailures = {
  cancelled: { code: 'E_AUTH_CANCELED', message: 'User canceled the operation.' },
  refused: {
    code: 'E_AUTH_ERROR',
    message: 'The user name or passphrase you entered is not correct.',
  },
};

jest.mock('@react-native-async-storage/async-storage', () => {
  const store = jest.requireActual(
    '@react-native-async-storage/async-storage/jest/async-storage-mock',
  );
  // Taken before the replacement below; fetched later it would be the replacement, which would
  // then call itself without end.
  const write = store.setItem.getMockImplementation();
  store.setItem.mockImplementation(async (...entry: string[]) => {
    // Only setItem heeds a full phone. Reading and removing go on, and so do the stores for
    // passwords and files.
    if (mockPhone.isFull) throw new Error('database or disk is full');
    return write(...entry);
  });
  return store;
});

jest.mock('react-native-keychain', () => ({
  ...jest.requireActual('react-native-keychain/src/enums'),
  getSupportedBiometryType: async () => mockPhone.biometry,
  setGenericPassword: async (_name: string, password: string, { service = '' }) => {
    mockPhone.credentials.set(service, password);
    return { service, storage: 'keychain' };
  },
  // A missing password gives false before any finger is asked for. The finger matters only where
  // the caller names an access control; otherwise the password comes back even if the finger is
  // set to "refused".
  getGenericPassword: async ({ service = '', accessControl = '' }) => {
    const password = mockPhone.credentials.get(service);
    if (password === undefined) return false;
    if (accessControl && mockPhone.finger !== 'accepted') {
      const { code, message } = mockFingerFailures[mockPhone.finger];
      throw Object.assign(new Error(message), { code });
    }
    return { service, username: '', password, storage: 'keychain' };
  },
  hasGenericPassword: async ({ service = '' }) => mockPhone.credentials.has(service),
  resetGenericPassword: async ({ service = '' }) => mockPhone.credentials.delete(service),
  getAllGenericPasswordServices: async () => [...mockPhone.credentials.keys()],
}));

/** As its native source does on Android. */
jest.mock('expo-secure-store', () => {
  const fail = (cause: string) => {
    throw new Error(`Call to function 'ExpoSecureStore' has been rejected.\n→ Caused by: ${cause}`);
  };
  const refusals = {
    cancelled: 'User canceled the authentication. Cancelar',
    // The dialog lets a finger try five times.
    refused: 'Lockout. Demasiados intentos. Vuelve a intentarlo más tarde.',
  };
  // A title left out becomes a space and passes, while an empty one doesn't trigger the default
  // and is rejected.
  function ask(title = ' ') {
    if (!title) fail('Title must be set and non-empty.');
    if (mockPhone.finger === 'accepted') return;
    fail(`Could not authenticate the user: ${refusals[mockPhone.finger]}`);
  }
  // Letters, digits, underscore, dot and hyphen are allowed, so a key such as "a/b" fails, and so
  // does an empty one.
  const checked = (key: string) => (/^[\w.-]+$/.test(key) ? key : fail('Invalid key'));

  return {
    setItemAsync: async (key: string, value: string, options: MockOptions = {}) => {
      if (options.requireAuthentication) ask(options.authenticationPrompt);
      const fingers = options.requireAuthentication ? mockPhone.fingers : undefined;
      mockPhone.guarded.set(String(checked(key)), { value, fingers });
    },
    getItemAsync: async (key: string, options: MockOptions = {}) => {
      const entry = mockPhone.guarded.get(String(checked(key)));
      // An entry written with one finger enrolled reads as null once there are two, and the finger
      // isn't even asked for. Entries stored without authentication carry no number and skip both
      // checks.
      if (!entry || (entry.fingers && entry.fingers !== mockPhone.fingers)) return null;
      if (entry.fingers) ask(options.authenticationPrompt);
      return entry.value;
    },
    deleteItemAsync: async (key: string) => void mockPhone.guarded.delete(String(checked(key))),
  };
});

jest.mock('@react-native-community/netinfo', () => ({
  __esModule: true,
  default: {
    configure: () => {},
    fetch: async () => mockConnection(),
    // A new listener isn't called at once; it first hears something at the next setOnline. The
    // returned function ends the subscription.
    addEventListener: (listener: (state: object) => void) => {
      mockConnectionListeners.add(listener);
      return () => mockConnectionListeners.delete(listener);
    },
  },
}));

jest.mock('expo-application', () => ({
  nativeApplicationVersion: jest.requireActual('../app.json').expo.version,
  nativeBuildVersion: '1',
  getInstallationTimeAsync: async () => new Date(0),
}));

jest.mock('expo-device', () => ({
  isDevice: true,
  deviceName: 'iPhone',
  modelName: 'iPhone 15',
  osVersion: '18.1',
  osBuildId: '22B83',
  productName: null,
  brand: 'Apple',
  manufacturer: 'Apple',
}));

jest.mock('expo-location', () => ({
  Accuracy: { Balanced: 3, High: 4 },
  hasServicesEnabledAsync: async () => true,
  getForegroundPermissionsAsync: async () => mockPermission(mockPhone.location),
  requestForegroundPermissionsAsync: async () => {
    // The answer becomes the phone's state, so a later look at the permission without asking sees
    // it too.
    mockPhone.location = mockPhone.locationAnswer ?? mockPhone.location;
    return mockPermission(mockPhone.location);
  },
  getCurrentPositionAsync: async () => {
    if (!mockPhone.position) throw new Error('There is no signal');
    return { coords: mockPhone.position, timestamp: Date.now() };
  },
}));

const mockPickedPicture = () => {
  // No prepared picture means that the member cancelled. Otherwise name and type are renamed to
  // the fields that the picker's callers read.
  if (!mockPhone.picture) return { canceled: true, assets: null };
  const { name, type, ...picture } = mockPhone.picture;
  return { canceled: false, assets: [{ ...picture, fileName: name, mimeType: type }] };
};

jest.mock('expo-image-picker', () => ({
  CameraType: { front: 'front', back: 'back' },
  launchImageLibraryAsync: async () => mockPickedPicture(),
  launchCameraAsync: async () => mockPickedPicture(),
}));

jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  // Looks only at the first action, which must be a resize. The measures returned are just those
  // asked for: given a width alone, the result has no height. The mark on the address tells the
  // reduced picture from the original.
  manipulateAsync: async (uri: string, [{ resize }]: [{ resize: object }]) => ({
    uri: `${uri}#resized`,
    ...resize,
    base64: 'c21hbGw=',
  }),
}));

interface CameraViewProps {
  ref: Ref<object>;
  onCameraReady: () => void;
  onMountError: () => void;
}

/** Without a picture to take the phone has no camera. */
function MockCameraView({ ref, onCameraReady, onMountError }: CameraViewProps) {
  // Reads the picture at the moment of the shot, so a test may exchange it after mounting. Whether
  // the camera is ready is decided once, on mounting.
  useImperativeHandle(ref, () => ({ takePictureAsync: async () => mockPhone.picture }), []);
  useEffect(() => (mockPhone.picture ? onCameraReady() : onMountError()), []);
  return null;
}

jest.mock('expo-camera', () => ({
  Camera: { requestCameraPermissionsAsync: async () => mockPermission(mockPhone.camera) },
  CameraView: MockCameraView,
}));

jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async () => {
    if (!mockPhone.document) return { canceled: true, assets: null };
    const { type, ...document } = mockPhone.document;
    return { canceled: false, assets: [{ ...document, mimeType: type }] };
  },
}));

/** Node lacks it. */
global.FileReader ??= class {
  result = '';
  onload = () => {};
  /**
   * The wait for the bytes lets a caller set onload even after this call. The result must be there
   * before onload runs, since that is where it is read.
   */
  async readAsDataURL(blob: Blob) {
    const bytes = Buffer.from(await blob.arrayBuffer());
    this.result = `data:${blob.type};base64,${bytes.toString('base64')}`;
    this.onload();
  }
} as unknown as typeof FileReader;

jest.mock('react-native-blob-util', () => {
  // Looked up anew each time: resetPhone puts another Map in place, and a kept reference would go
  // on showing the old files.
  const files = () => mockPhone.files;
  const read = async (path: string) => {
    const content = files().get(path);
    if (content === undefined) throw new Error(`There is no file ${path}`);
    return content;
  };
  const bytes = (base64: string) => Buffer.from(base64, 'base64');
  const fs = {
    dirs: { DocumentDir: '/documents', CacheDir: '/cache', DownloadDir: '/own/Download' },
    exists: async (path: string) => files().has(path),
    // Counts decoded bytes, not Base64 characters: eight characters that end in one "=" are five
    // bytes.
    stat: async (path: string) => ({ size: bytes(await read(path)).length }),
    readFile: read,
    writeFile: async (path: string, base64: string) => void files().set(path, base64),
    // Removes a file or a whole folder: "/cache/a" takes "/cache/a/b" along but leaves
    // "/cache/ab". A path that doesn't exist is no error.
    unlink: async (path: string) => {
      for (const name of files().keys()) {
        if (name === path || name.startsWith(`${path}/`)) files().delete(name);
      }
    },
    cp: async (from: string, to: string) => void files().set(to, await read(from)),
    // Start and end count bytes, so the content is decoded, cut and encoded again; cutting the
    // Base64 text would give other bytes. The end itself is left out, and one beyond the file
    // stops at its last byte.
    slice: async (from: string, to: string, start: number, end: number) => {
      files().set(
        to,
        bytes(await read(from))
          .subarray(start, end)
          .toString('base64'),
      );
    },
  };
  return {
    __esModule: true,
    default: {
      fs,
      ios: { presentPreview: jest.fn(async () => {}) },
      MediaCollection: {
        // The source is read first, so a missing file rejects and leaves nothing in the shared
        // folder. A file of the same name there is replaced.
        copyToMediaStore: async ({ name }: { name: string }, _folder: 'Download', path: string) =>
          void files().set(`/shared/Download/${name}`, await read(path)),
      },
    },
  };
});

jest.mock('react-native-pdf', () => ({ __esModule: true, default: 'Pdf' }));

/** As an iPhone does it: all hosts or none. */
jest.mock('react-native-ssl-public-key-pinning', () => ({
  initializeSslPinning: async (hosts: Record<string, { publicKeyHashes: string[] }>) => {
    // The Set counts a repeated key once, so the same hash given twice is one key and is refused.
    // A single host with fewer than two rejects the whole call and leaves the earlier pins as they
    // were.
    const keys = Object.values(hosts).map(({ publicKeyHashes }) => new Set(publicKeyHashes).size);
    if (keys.length === 0 || keys.some((count) => count < 2)) throw new Error('No backup pins');
    mockPhone.pinned = Object.keys(hosts);
  },
  addSslPinningErrorListener: () => ({ remove: () => {} }),
}));
