import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { useTextScale } from '@/kit/text/text-scale';
import { PdfView } from '@/platform/pdf-view';
import { useAlertStore } from '../alert-store';
import { useBottomSheetStore } from '../bottom-sheet-store';
import { LoadingAnimation } from '../loading';

const WINDOW_SHARE = 0.6;
const NARROWEST_NAME = 110;

function refuse(): void {
  useAlertStore.getState().showAlert({ messageId: 'errorDownload' });
  useBottomSheetStore.getState().closeBottomSheet();
}

interface PdfPreviewProps {
  /** Absent while the file is still on its way. */
  path?: string;
  onClose: () => void;
}

export function PdfPreview({ path, onClose }: PdfPreviewProps) {
  const height = useWindowDimensions().height * WINDOW_SHARE;
  if (!path) {
    return (
      <View style={[styles.loader, { height }]}>
        <LoadingAnimation />
      </View>
    );
  }
  return (
    <View style={styles.preview}>
      <PdfView path={path} height={height} onError={refuse} />
      <Button text="Cerrar" onPress={onClose} />
    </View>
  );
}

interface FileListProps<File> {
  files: File[];
  onOpen: (file: File) => void;
}

export function FileList<File extends { fileName: string; path?: string }>({
  files,
  onOpen,
}: FileListProps<File>) {
  const { primaryColors, otherColors } = useTheme().colors;
  // Large letters put the button below the name.
  const room = { flexBasis: NARROWEST_NAME * useTextScale() };
  return files.map((file, position) => (
    <View key={file.path ?? position} style={styles.row}>
      <View style={[styles.icon, { backgroundColor: otherColors.backgroundInfo }]}>
        <Icon type="regular" name="FilePdf" width={24} height={24} fill={primaryColors.main} />
      </View>
      <Text variant="h4" bold style={[styles.name, room]}>
        {file.fileName}
      </Text>
      <Button
        text="Ver"
        aria-label={`Ver ${file.fileName}`}
        variant="outlined"
        disabled={!file.path}
        onPress={() => onOpen(file)}
      />
    </View>
  ));
}

const styles = StyleSheet.create({
  loader: { alignItems: 'center', justifyContent: 'center' },
  preview: { gap: 16 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
  },
  icon: {
    width: 44,
    height: 44,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { flexGrow: 1, flexShrink: 1 },
});
