import { isValidElement, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Text } from '@/kit/text/text';
import type { NoticeAction, NoticeBody, PropsModal } from './notice-types';
import { openCallAppWithNumber } from './notices/links';
import { useCloseSheet } from './sheet-closing';
import { SheetTitle } from './sheet-title';

type PressKey = string | number;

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
async function press(
  notice: PropsModal,
  close: () => void,
  event: GestureResponderEvent,
  key: PressKey,
) {
  await notice.onPressAction?.(event, key);
  for (const handler of [notice.onPressClose, notice.onPressBtn]) {
    if (handler && (await handler()) !== 'dontClose') close();
  }
  const closes = notice.actions?.some(
    ({ action, closeModal }, position) => closeModal && (action === key || position === key),
  );
  if (!notice.actions || closes) close();
  if (key === 'openCall') openCallAppWithNumber();
}

/** What a constant or a service may bring as one text or as a list of lines. */
export function ModalSpecialContent({ content }: { content?: NoticeBody }) {
  if (typeof content === 'string') return <Text>{content}</Text>;
  if (Array.isArray(content)) return content.map((line) => <Text key={line}>{line}</Text>);
  return isValidElement(content) ? content : null;
}

export function GeneralOpenBottomSheet({ propsModal }: { propsModal: PropsModal }) {
  const running = useRef(new Set<PressKey>());
  const close = useCloseSheet();
  const title = propsModal.title || propsModal.titulo;
  const body = propsModal.content || propsModal.cuerpo;
  const actions = propsModal.actions?.length ? propsModal.actions : defaultActions(propsModal);

  /** A button does nothing more until its last press has run to its end. */
  async function pressOnce(event: GestureResponderEvent, key: PressKey) {
    if (running.current.has(key)) return;
    running.current.add(key);
    await press(propsModal, close, event, key).catch(() => {});
    running.current.delete(key);
  }

  return (
    <View>
      <SheetTitle icon={propsModal.icon} title={title} style={styles.head} />
      <View style={!isValidElement(body) && styles.body}>
        <ModalSpecialContent content={body} />
      </View>
      <ModalActions actions={actions} onPressAction={pressOnce} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { marginTop: 10, marginBottom: 24 },
  body: { marginBottom: 30 },
});
