import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { queryClient } from '@/core/query-client';
import { maskSecrets } from '@/core/secrets';
import { Modal } from '@/kit/modal/modal';
import { ModalContent } from '@/kit/modal/modal-content';
import { ModalHeader } from '@/kit/modal/modal-header';
import { Text } from '@/kit/text/text';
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
      <View style={styles.bubble}>
        <Tools tools={[{ text: 'Query cache', run: () => setOpen(true) }]} />
      </View>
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

const styles = StyleSheet.create({ bubble: { position: 'absolute', right: 8, bottom: 96 } });
