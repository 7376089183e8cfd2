/*
 * Holds the state of the public and the private web view in two separate Zustand stores, both
 * built on the fields and actions that hostState makes for a page. Boot data is gathered piece by
 * piece through setBootData, and bootText turns such an object into text for a header. The private
 * store adds what the native frame around the page needs.
 */
import { create } from 'zustand';
import { getMicrofrontUrl, type PageKey } from './addresses';
import type { ContainerInfo } from './container-info';

interface HostState<BootData extends object> {
  /** What the web view loads. */
  uri: string;
  /** Where the page has moved to since. */
  actualUrl: string;
  bootData: Partial<BootData>;
  /** A load error is being handled: the host shows the loader. */
  connectionError: boolean;
  changeUri: (uri: string) => void;
  setActualUrl: (actualUrl: string) => void;
  setBootData: (fields: Partial<BootData>) => void;
  setConnectionError: (connectionError: boolean) => void;
}

function hostState<BootData extends object>(
  page: PageKey,
  set: (change: object | ((state: HostState<BootData>) => object)) => void,
): HostState<BootData> {
  const uri = getMicrofrontUrl(page);
  return {
    uri,
    actualUrl: uri,
    bootData: {},
    connectionError: false,
    // A new address also resets where the page is. setActualUrl leaves uri alone, so following the
    // page's own moves doesn't change what is to be loaded.
    changeUri: (uri) => set({ uri, actualUrl: uri }),
    setActualUrl: (actualUrl) => set({ actualUrl }),
    // Fields add up over several calls, but only at the top level: a new biometricData replaces
    // the old one whole.
    setBootData: (fields) => set((state) => ({ bootData: { ...state.bootData, ...fields } })),
    setConnectionError: (connectionError) => set({ connectionError }),
  };
}

export interface PublicBootData {
  inactivityInfo?: { userName: string; documentType: string; documentNumber: string };
  biometricData: { inSecureDevice?: boolean; inKeychain?: boolean; type: string | null };
}

export const useMicroFrontPublicStore = create<HostState<PublicBootData>>()((set) =>
  hostState('loggin', set),
);

export interface PrivateBootData {
  tokens: { tgt: string | null; st: string | undefined };
  contracts: { numContrato: string; famUsr: string; fechaFinVigencia?: string | null }[];
  userId: unknown;
  documentType: unknown;
  documentNumber: unknown;
  numContrato: string;
  idPlan: string;
  namePlan: string;
  famUsr: string;
  idproduct: string;
  fechaFinVigencia?: string | null;
  afterChangeContract: boolean;
  suspendedForNonPayment?: boolean;
}

interface PrivateHostState extends HostState<PrivateBootData> {
  containerInfo?: ContainerInfo;
  /** The highlighted tab of the bottom navigation. */
  selected: string;
  /** The member came to this page from a sidebar. */
  navigatedFromSidebar: boolean;
  /**
   * Called without an argument it clears the earlier info.
   */
  setContainerInfo: (containerInfo?: ContainerInfo) => void;
  setSelected: (selected: string) => void;
  setNavigatedFromSidebar: (navigatedFromSidebar: boolean) => void;
}

export const useMicroFront = create<PrivateHostState>()((set) => ({
  ...hostState<PrivateBootData>('private', set),
  containerInfo: undefined,
  selected: 'Microfront',
  navigatedFromSidebar: false,
  setContainerInfo: (containerInfo) => set({ containerInfo }),
  setSelected: (selected) => set({ selected }),
  setNavigatedFromSidebar: (navigatedFromSidebar) => set({ navigatedFromSidebar }),
}));

/** A header can't carry characters beyond ASCII, so the boot text writes them as JSON escapes. */
export function bootText(bootData: object): string {
  return JSON.stringify(bootData).replace(
    /[\u007f-\uffff]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}
