import { useRef } from 'react';
import { type GestureResponderEvent, Linking, StyleSheet, View } from 'react-native';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { Text } from '@/kit/text/text';
import type { NoticeAction, PropsModal } from './notice-types';

export function openCallAppWithNumber(): void {
  Linking.openURL(`tel:${GlobalData.StringConstants.LLAMADA_EMERGENCIA}`).catch(() => {});
}

function defaultActions({ showCall, textoBtn }: PropsModal): NoticeAction[] {
  const actions: NoticeAction[] = [];
  if (showCall) actions.push({ text: 'Llamar', action: 'openCall', closeModal: true });
  if (textoBtn) {
    const leaves = ['cerrar', 'cancelar'].includes(textoBtn.toLowerCase());
    actions.push({ text: textoBtn, variant: leaves ? 'outlined' : 'contained', closeModal: true });
  }
  return actions;
}

/** The handlers run one after the other; one that fails ends the press there. */
async function press(notice: PropsModal, event: GestureResponderEvent, key: string | number) {
  const { closeBottomSheet } = useBottomSheetStore.getState();
  await notice.onPressAction?.(event, key);
  for (const handler of [notice.onPressClose, notice.onPressBtn]) {
    if (handler && (await handler()) !== 'dontClose') closeBottomSheet();
  }
  const closes = notice.actions?.some(
    ({ action, closeModal }, position) => closeModal && (action === key || position === key),
  );
  if (!notice.actions || closes) closeBottomSheet();
  if (key === 'openCall') openCallAppWithNumber();
}

function NoticeBody({ body }: { body: PropsModal['content'] }) {
  if (typeof body === 'string') return <Text style={styles.body}>{body}</Text>;
  if (Array.isArray(body)) return body.map((line) => <Text key={line}>{line}</Text>);
  return body ?? null;
}

export function GeneralOpenBottomSheet({ propsModal }: { propsModal: PropsModal }) {
  const { primaryColors } = useTheme().colors;
  const pressing = useRef(false);
  const title = propsModal.title || propsModal.titulo;
  const actions = propsModal.actions?.length ? propsModal.actions : defaultActions(propsModal);

  async function pressOnce(event: GestureResponderEvent, key: string | number) {
    if (pressing.current) return;
    pressing.current = true;
    await press(propsModal, event, key).catch(() => {});
    pressing.current = false;
  }

  return (
    <View>
      <View style={styles.icon}>{propsModal.icon}</View>
      {Boolean(title) && (
        <Text
          variant="h3"
          bold
          align="center"
          role="heading"
          style={[styles.title, { color: primaryColors.main }]}
        >
          {title}
        </Text>
      )}
      <NoticeBody body={propsModal.content || propsModal.cuerpo} />
      <View style={styles.actions}>
        {actions.map(({ text, variant, action }, position) => (
          <Button
            key={`${action ?? position}-${text}`}
            text={text}
            variant={variant}
            onPress={(event) => pressOnce(event, action || position)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { marginTop: 10, alignItems: 'center' },
  title: { marginTop: 10, marginBottom: 24 },
  body: { marginBottom: 30 },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    alignItems: 'center',
    gap: 8,
  },
});
