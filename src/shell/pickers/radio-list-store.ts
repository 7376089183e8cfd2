import { create } from 'zustand';
import type { RadioOption } from './radio-options';

type Value = string | number | undefined;

interface RadioListState {
  searchValue?: string;
  labelRadio?: string;
  selectedRadio: Value;
  loading: boolean;
  radioDataItems: readonly RadioOption[];
  header?: string;
  headerSubtitle: string | null;
  search: boolean;
  /** Tells a screen with several inputs which one the list serves. */
  key?: string;
  /** "Aceptar" when empty. */
  nameButton?: string;
  setSearchValue: (searchValue?: string) => void;
  setRadioValue: (labelRadio?: string, selectedRadio?: Value) => void;
  setLoading: (loading: boolean) => void;
  setRadioDataItems: (radioDataItems: readonly RadioOption[]) => void;
  setHeader: (header?: string) => void;
  setHeaderSubtitle: (headerSubtitle: string | null) => void;
  setSearch: (search: boolean) => void;
  setKey: (key?: string) => void;
  setNameButton: (nameButton?: string) => void;
}

/**
 * What the one radio list of the application shows. Nothing resets it: a screen sets every field
 * that it relies on before it opens the list.
 */
export const useBottomSelectRadioListStore = create<RadioListState>()((set) => ({
  labelRadio: '',
  selectedRadio: '',
  loading: false,
  radioDataItems: [],
  headerSubtitle: null,
  search: false,
  setSearchValue: (searchValue) => set({ searchValue }),
  setRadioValue: (labelRadio, selectedRadio) => set({ labelRadio, selectedRadio }),
  setLoading: (loading) => set({ loading }),
  setRadioDataItems: (radioDataItems) => set({ radioDataItems }),
  setHeader: (header) => set({ header }),
  setHeaderSubtitle: (headerSubtitle) => set({ headerSubtitle }),
  setSearch: (search) => set({ search }),
  setKey: (key) => set({ key }),
  setNameButton: (nameButton) => set({ nameButton }),
}));
