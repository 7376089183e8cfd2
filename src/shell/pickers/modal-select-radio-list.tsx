import { useState } from 'react';
import { FlatList } from 'react-native';
import { Modal } from '@/kit/modal/modal';
import { ModalContent } from '@/kit/modal/modal-content';
import { ModalHeader } from '@/kit/modal/modal-header';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { type HeaderSubtitle, LoadingList, ModalHeaderSubtitle } from './list-parts';
import { DEFAULT_KEYS, filterItems, type RadioKeys, type RadioOption } from './radio-options';

interface ModalSelect {
  open: boolean;
  loading: boolean;
  headerTitle: string;
  headerSubtitle: HeaderSubtitle;
  radioValue: string | number;
  radioDataItems: readonly RadioOption[];
  customRadioKeys?: RadioKeys;
  onSelect: (selected: { label: string; value: string | number }) => void;
  onPressClose: () => void;
}

const ModalSelectInitalStateBase: ModalSelect = {
  open: false,
  loading: false,
  headerTitle: '',
  headerSubtitle: { title: '', subtitle: '', searchable: false },
  radioValue: '',
  radioDataItems: [],
  onSelect: () => {},
  onPressClose: () => {},
};

/** A state's setter would call a function that it is given instead of keeping it. */
function useHandler<Handler>(initial: Handler) {
  const [{ handler }, set] = useState({ handler: initial });
  return [handler, (next: Handler) => set({ handler: next })] as const;
}

/** Each property of a full-screen list, followed by its setter. */
export const useModalSelectRadioList = (initial = ModalSelectInitalStateBase) =>
  [
    ...useState(initial.open),
    ...useState(initial.loading),
    ...useState(initial.headerTitle),
    ...useState(initial.headerSubtitle),
    ...useState(initial.radioValue),
    ...useState(initial.radioDataItems),
    ...useState(initial.customRadioKeys),
    ...useHandler(initial.onSelect),
    ...useHandler(initial.onPressClose),
  ] as const;

/** A list that fills the screen; a press on an option chooses it at once. */
export function ModalSelectRadioList({ open, ...list }: ModalSelect) {
  return (
    <Modal open={open} fullScreen onRequestClose={list.onPressClose}>
      <SearchableList {...list} />
    </Modal>
  );
}

function SearchableList({
  loading,
  headerTitle,
  headerSubtitle,
  radioValue,
  radioDataItems,
  customRadioKeys = DEFAULT_KEYS,
  onSelect,
  onPressClose,
}: Omit<ModalSelect, 'open'>) {
  const [searchValue, search] = useState<string>();
  const { label, value } = customRadioKeys;
  return (
    <>
      <ModalHeader
        title={headerTitle}
        onPressClose={onPressClose}
        subtitle={
          <ModalHeaderSubtitle
            {...headerSubtitle}
            color="#FFFFFF"
            searchValue={searchValue}
            onSearch={search}
            disabled={loading}
          />
        }
      />
      {loading ? (
        <ModalContent>
          <LoadingList length={10} />
        </ModalContent>
      ) : (
        <RadioGroup value={String(radioValue)}>
          <FlatList
            data={filterItems(searchValue, radioDataItems, customRadioKeys)}
            initialNumToRender={20}
            keyExtractor={(option) => String(option[value])}
            renderItem={({ item }) => (
              <Radio
                variant="contained"
                label={item[label]}
                value={String(item[value])}
                onPress={() => onSelect({ label: item[label], value: item[value] })}
              />
            )}
          />
        </RadioGroup>
      )}
    </>
  );
}
