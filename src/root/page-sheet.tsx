/*
 * Shows a web page in the bottom sheet above a row of native buttons described by another page.
 * readButtons turns that page's unchecked data into button props, and PageSheet draws them. A
 * press sends the button's event key to the host named by callerKey and closes the sheet.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button, type ButtonProps, ButtonVariants } from '@/kit/button/button';
import { ButtonSize } from '@/kit/button/button-styles';
import { CaseTypes } from '@/kit/text/case-types';
import { WebView } from '@/platform/web-view';
import { PAGE_COVER } from '@/shell/loading';
import { useCloseSheet } from '@/shell/sheet-closing';
import { type HostKey, MicrofrontEvents } from '@/web-apps/bridge';

type Drawn = 'text' | 'variant' | 'caseType' | 'disabled' | 'size';

interface PageSheetButton extends Pick<ButtonProps, Drawn> {
  /** The notice that the page hears when the button is pressed. */
  onPressEventKey: string;
}

/**
 * Compares with the values and not the keys; a value that is not among them gives undefined.
 */
const oneOf = <Name extends string>(names: Record<Name, Name>, sent: unknown) =>
  Object.values<Name>(names).find((name) => name === sent);

/** Only what can be drawn: a page may send anything. */
export const readButtons = (sent: unknown): PageSheetButton[] =>
  Array.isArray(sent)
    ? sent.flatMap((button) => {
        // Object() turns null or undefined into an empty object, so the destructuring cannot throw
        // on them. From [null, { text: 'Pagar' }] one button remains.
        const { text, variant, caseType, disabled, size, onPressEventKey } = Object(button);
        // flatMap flattens the empty array away, which drops an entry without a text.
        if (typeof text !== 'string') return [];
        return {
          text,
          variant: oneOf(ButtonVariants, variant),
          caseType: oneOf(CaseTypes, caseType),
          disabled: disabled === true,
          size: oneOf(ButtonSize, size),
          onPressEventKey,
        };
      })
    : [];

interface PageSheetProps {
  url: string;
  buttons: PageSheetButton[];
  callerKey: HostKey;
}

/** A page in the bottom sheet, with buttons that answer the page that asked for it. */
export function PageSheet({ url, buttons, callerKey }: PageSheetProps) {
  // The page gets 60 % of the window's height, 480 of 800 for instance, and follows a rotation. A
  // web view has no height of its own from its content.
  const { height } = useWindowDimensions();
  const close = useCloseSheet();
  return (
    <View>
      <View style={{ height: height * 0.6 }}>
        <WebView source={{ uri: url }} loading={PAGE_COVER} />
      </View>
      <View style={styles.buttons}>
        {buttons.map(({ onPressEventKey, ...button }) => (
          <Button
            key={`${onPressEventKey}-${button.text}`}
            {...button}
            onPress={() => {
              // The notice goes to the page that asked for the sheet, not to the one shown in it,
              // and is sent before the sheet closes.
              MicrofrontEvents.postMessageToWebApp(callerKey, onPressEventKey, {});
              close();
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
