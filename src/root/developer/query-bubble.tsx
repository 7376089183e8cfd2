import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { queryClient } from '@/core/query-client';
import { maskSecrets } from '@/core/secrets';
import { Control } from '@/kit/control/control';
import { Icon } from '@/kit/icon/icon';
import { Modal } from '@/kit/modal/modal';
import { ModalContent } from '@/kit/modal/modal-content';
import { ModalHeader } from '@/kit/modal/modal-header';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';
import { Section, Tools } from './tool-parts';

/** Lies over every screen of a developers' build and shows what the query cache holds. */
export function QueryBubble() {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  const clear = () => {
    queryClient.clear();
    close();
  };
  const queries = open ? queryClient.getQueryCache().getAll() : [];

  return (
    <>
      <Control aria-label="Query cache" onPress={() => setOpen(true)} style={styles.bubble}>
        <Icon type="regular" name="Search" width={12} height={12} fill={roles.onColour} />
      </Control>
      <Modal open={open} fullScreen onRequestClose={close}>
        <ModalHeader title="Query cache" onPressClose={close} />
        <ModalContent>
          <Tools tools={[{ text: 'Clear cache', icon: 'Trash', outlined: true, run: clear }]} />
          {queries.map(({ queryHash, queryKey, state }) => (
            <Section key={queryHash} title={queryKey.join(' · ')}>
              <Text>
                {state.status}, {new Date(state.dataUpdatedAt).toLocaleTimeString()}
              </Text>
              <Text>{JSON.stringify(maskSecrets(state.data), null, 2)}</Text>
            </Section>
          ))}
        </ModalContent>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  // Within the margin of the screens, where nothing else can be pressed.
  bubble: {
    position: 'absolute',
    right: 0,
    top: '50%',
    width: 16,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: roles.action,
  },
});
