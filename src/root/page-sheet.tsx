import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { Button, type ButtonProps } from '@/kit/button/button';
import { WebView } from '@/platform/web-view';
import { type HostKey, MicrofrontEvents } from '@/web-apps/bridge';

export interface PageSheetButton extends ButtonProps {
  /** The notice that the page hears when the button is pressed. */
  onPressEventKey: string;
}

interface PageSheetProps {
  url: string;
  buttons: PageSheetButton[];
  callerKey: HostKey;
}

/** A page in the bottom sheet, with buttons that answer the page that asked for it. */
export function PageSheet({ url, buttons, callerKey }: PageSheetProps) {
  const { height } = useWindowDimensions();
  const closeBottomSheet = useBottomSheetStore((state) => state.closeBottomSheet);
  return (
    <View>
      <View style={{ height: height * 0.6 }}>
        <WebView source={{ uri: url }} />
      </View>
      <View style={styles.buttons}>
        {buttons.map(({ onPressEventKey, ...button }) => (
          <Button
            key={onPressEventKey}
            {...button}
            onPress={() => {
              MicrofrontEvents.postMessageToWebApp(callerKey, onPressEventKey, {});
              closeBottomSheet();
            }}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: 4,
    marginTop: 8,
  },
});
