import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Card } from '@/kit/card/card';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { OwnScroll } from '@/platform/own-scroll';
import { useBottomSheetStore } from '../bottom-sheet-store';
import { SheetTitle } from '../sheet-title';
import { LoadingList, ModalHeaderSubtitle } from './list-parts';
import { useBottomSelectRadioListStore } from './radio-list-store';
import { DEFAULT_KEYS, filterItems, type RadioKeys, type RadioOption } from './radio-options';

const SETTLING_MS = 3000;
const FIRST_ROWS = 20;

interface BottomSelectRadioListProps {
  customRadioKeys?: RadioKeys;
  onSelect?: (selected: { label?: string; value?: string | number }) => void;
  /** Adds "Cerrar", which also clears the selection. */
  othersButton?: boolean;
  /** Runs once the list has closed by either button: for a sheet that comes back after it. */
  onClosed?: () => void;
}

/** Screens may still be filling the options when the list opens. */
function useSettled(options: readonly RadioOption[]): boolean {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [options]);
  return isSettled;
}

/** One choice from a list, in the bottom sheet. Fill its store, then open the sheet with it. */
export function BottomSelectRadioList({
  customRadioKeys = DEFAULT_KEYS,
  onSelect,
  othersButton,
  onClosed,
}: BottomSelectRadioListProps) {
  const list = useBottomSelectRadioListStore();
  const isSettled = useSettled(list.radioDataItems);
  const selected = String(list.selectedRadio ?? '');
  const canAccept =
    selected !== '' &&
    list.radioDataItems.some((option) => String(option[customRadioKeys.value]) === selected);

  function close() {
    list.setSearchValue('');
    useBottomSheetStore.getState().closeBottomSheet();
    onClosed?.();
  }

  function cancel() {
    list.setRadioValue('', '');
    close();
  }

  function accept() {
    onSelect?.({ label: list.labelRadio, value: list.selectedRadio });
    close();
  }

  if (!isSettled || list.loading) return <LoadingList length={10} />;
  return (
    <View>
      <SheetTitle title={list.header} style={styles.header} />
      {list.search && (
        <ModalHeaderSubtitle
          title={list.headerSubtitle}
          searchable
          searchValue={list.searchValue}
          onSearch={list.setSearchValue}
        />
      )}
      <Options
        search={list.searchValue}
        options={filterItems(list.searchValue, list.radioDataItems, customRadioKeys)}
        keys={customRadioKeys}
        selected={selected}
        onPress={list.setRadioValue}
      />
      <ModalActions>
        {othersButton && <Button text="Cerrar" variant="outlined" onPress={cancel} />}
        <Button text={list.nameButton || 'Aceptar'} disabled={!canAccept} onPress={accept} />
      </ModalActions>
    </View>
  );
}

interface OptionsProps {
  search?: string;
  options: readonly RadioOption[];
  keys: RadioKeys;
  selected: string;
  onPress: (label: string, value: string | number) => void;
}

/** Towns are more than a thousand: only those around the ones that are seen are drawn. */
function Options({ search, options, keys, selected, onPress }: OptionsProps) {
  const { height } = useWindowDimensions();
  const rows = useRef<FlatList>(null);

  // What a search finds begins at its top. The rows stay: new ones would take no press for a moment.
  useEffect(() => rows.current?.scrollToOffset({ offset: 0, animated: false }), [search]);

  return (
    <OwnScroll>
      <RadioGroup value={selected}>
        <FlatList
          ref={rows}
          data={options}
          initialNumToRender={FIRST_ROWS}
          // Two may be alike.
          keyExtractor={(_, row) => String(row)}
          renderItem={({ item: option }) => (
            <Card style={styles.option}>
              <Radio
                label={option[keys.label]}
                value={String(option[keys.value])}
                onPress={() => onPress(option[keys.label], option[keys.value])}
              />
            </Card>
          )}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={{ maxHeight: height * 0.5, marginBottom: 12 }}
          contentContainerStyle={styles.options}
        />
      </RadioGroup>
    </OwnScroll>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: 20 },
  options: { paddingVertical: 8 },
  option: {
    marginVertical: 4,
    paddingHorizontal: 12,
    backgroundColor: '#F8F8F8',
    borderColor: '#F8F8F8',
    elevation: 0,
    shadowOpacity: 0,
  },
});
