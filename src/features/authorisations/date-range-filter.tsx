import { FilterChip } from '@/shell/lists/filter-chip';

interface DateRangeFilterProps {
  /** "DD/MM/YYYY" */
  dateStart?: string;
  dateEnd?: string;
  /** An authorisation's number, where that is what the list was filtered by. */
  numAuthorizations?: string;
  stateAuth?: string;
  onPress: () => void;
}

export function DateRangeFilter(props: DateRangeFilterProps) {
  const { dateStart, dateEnd, numAuthorizations, stateAuth, onPress } = props;
  const text =
    stateAuth ||
    (numAuthorizations ? `Solicitud ${numAuthorizations}` : `${dateStart} - ${dateEnd}`);
  return <FilterChip text={text} onPress={onPress} />;
}
