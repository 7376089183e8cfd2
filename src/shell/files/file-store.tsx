import { type ReactElement, useEffect } from 'react';
import { create } from 'zustand';
import { followSession, laterInSession } from '@/core/current-session';
import { requestWritePermission } from '@/platform/write-permission';
import { useAlertStore } from '../alert-store';
import { useBottomSheetStore } from '../bottom-sheet-store';
import { FileList, PdfPreview } from './file-preview';
import { fetchAndSaveFile, fetchAndSaveFileBinary, saveFile } from './save-files';

const SAVERS = {
  /** An address. */
  Url: fetchAndSaveFile,
  /** The content itself. */
  Base64: saveFile,
  /** A file of the phone, or an address. */
  Binary: fetchAndSaveFileBinary,
};

export interface FileToSave {
  file: string;
  type: keyof typeof SAVERS;
  /** With its extension. */
  fileName: string;
  /** Where it was saved. */
  path?: string;
  status?: 'Downloaded' | 'Error';
  error?: unknown;
}

interface FileState {
  /** The files last handed over; once saved, with the results. */
  files: FileToSave[];
  resetStore: () => void;
  /** Saves files where the member finds them, tells him and shows them. It never fails. */
  saveAndPreviewFiles: (files: FileToSave[]) => Promise<FileToSave[] | undefined>;
}

const ALERT_DELAY_MS = 300;
const SHEET_DELAY_MS = 500;

async function save(item: FileToSave): Promise<FileToSave> {
  try {
    if (!Object.hasOwn(SAVERS, item.type)) {
      throw new Error(`file type not accepted: ${item.type}`);
    }
    const path = await SAVERS[item.type](item.file, item.fileName);
    return { ...item, path, status: 'Downloaded' };
  } catch (error) {
    return { ...item, status: 'Error', error };
  }
}

const validatePermission = () => requestWritePermission().catch(() => false);

function openSheet(content: ReactElement, closeInOverlay: boolean): void {
  const { openBottomSheet } = useBottomSheetStore.getState();
  laterInSession(() => openBottomSheet(content, closeInOverlay), SHEET_DELAY_MS);
}

export const useFileStore = create<FileState>()((set) => ({
  files: [],
  resetStore: () => set({ files: [] }),
  saveAndPreviewFiles: async (files) => {
    const { showAlert } = useAlertStore.getState();
    const goesOn = followSession();
    if (!(await validatePermission())) {
      showAlert({ messageId: 'errorDownload' });
      return undefined;
    }
    set({ files });
    const results = await Promise.all(files.map(save));
    // Whoever has the phone now must not read them.
    if (!goesOn()) return results;
    set({ files: results });
    if (results.some(({ status }) => status === 'Error')) {
      showAlert({ messageId: 'errorDownload' });
    } else {
      laterInSession(() => showAlert({ messageId: 'fileDownloaded' }), ALERT_DELAY_MS);
      openSheet(<DownloadFile />, files.length > 1);
    }
    return results;
  },
}));

/** The saved files in the bottom sheet: a single one at once, several by their names. */
function DownloadFile() {
  const files = useFileStore((state) => state.files);
  const { closeBottomSheet } = useBottomSheetStore.getState();
  const hasFailed = files.length === 1 && files[0].status === 'Error';

  useEffect(() => {
    if (hasFailed) closeBottomSheet();
  }, [hasFailed]);

  if (files.length === 0 || hasFailed) return null;
  if (files.length === 1) return <PdfPreview path={files[0].path} onClose={closeBottomSheet} />;
  return (
    <FileList files={files} onOpen={(file) => openSheet(<SeveralFiles path={file} />, false)} />
  );
}

/** One file out of several; closing it leads back to their list. */
function SeveralFiles({ path: file }: { path: FileToSave }) {
  const { openBottomSheet } = useBottomSheetStore.getState();
  return <PdfPreview path={file.path} onClose={() => openBottomSheet(<DownloadFile />, true)} />;
}
