import { ModalFactories } from '../modal-factories';
import { useScreenSheets } from '../screen/use-screen-sheets';
import { BottomSelectRadioList } from './bottom-select-radio-list';
import { useBottomSelectRadioListStore } from './radio-list-store';
import type { RadioOption } from './radio-options';

interface RadioList<Item extends RadioOption> {
  header: string;
  /** Stands above the search box; a list without it is too short for one. */
  headerSubtitle?: string;
  items: readonly Item[];
  /** The fields of an entry that are read and told apart. */
  label: keyof Item & string;
  value: keyof Item & string;
  /** The value of the entry that is chosen so far. */
  selected?: string;
  /** "Aceptar" without it. */
  nameButton?: string;
  /** A touch outside closes the list. Otherwise only its buttons do. */
  closeInOverlay?: boolean;
  onSelect: (chosen: Item) => void;
}

/**
 * Lets the member choose from a long list that he can search. Where there is nothing to choose he reads
 * that instead. The promise settles when it shows.
 */
export function useRadioList() {
  const { openSheet, openNotice } = useScreenSheets();
  return <Item extends RadioOption>(list: RadioList<Item>): Promise<void> => {
    const { header, headerSubtitle, items, label, value, selected, nameButton, onSelect } = list;
    if (items.length === 0) return openNotice(ModalFactories.noResultForSearch());
    const current = items.find((item) => item[value] === selected);
    useBottomSelectRadioListStore.setState({
      header,
      headerSubtitle: headerSubtitle ?? null,
      radioDataItems: items,
      labelRadio: current?.[label] ?? '',
      selectedRadio: current?.[value] ?? '',
      nameButton,
      search: headerSubtitle !== undefined,
      searchValue: '',
      loading: false,
    });
    return openSheet(
      <BottomSelectRadioList
        customRadioKeys={{ label, value }}
        othersButton
        onSelect={(chosen) => {
          const item = items.find((one) => one[value] === chosen.value);
          if (item) onSelect(item);
        }}
      />,
      list.closeInOverlay ?? false,
    );
  };
}
