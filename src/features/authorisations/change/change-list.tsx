/*
 * Lists the authorisations of a patient that can be changed, one type at a time and narrowed by a
 * filter. Type and filter are the only state; the visible list is worked out from them and `all`
 * on each render, so a new `all` from the parent shows at once. The radios, the filter sheet and
 * the summary of the filter change that state, and the header turns to a message when nothing is
 * left.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Card, CardContent } from '@/kit/card/card';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { Text } from '@/kit/text/text';
import { FilterButton } from '@/shell/lists/filter-button';
import { Pager } from '@/shell/lists/pager';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { DateRangeFilter } from '../date-range-filter';
import type { PatientParams } from '../patient';
import { AuthorizationsFilter } from './authorizations-filter';
import { CardChangesAuthorizations } from './card-changes-authorizations';
import { type ChangeFilter, emptyText, isFiltering, meets, NO_FILTER } from './change-filter';
import type { AuthorizationType, ChangeableAuthorization } from './changeable-authorizations';

const PER_PAGE = 10;

/**
 * The second text of each pair is compared with `intent.value` as it stands, so it must match the
 * data exactly; the first is only the label.
 */
const TYPES: [label: string, type: AuthorizationType][] = [
  ['Servicios', 'PRESTACIONES'],
  ['Medicamentos', 'MEDICAMENTOS'],
];

interface ChangeListProps {
  all: readonly ChangeableAuthorization[];
  patient: PatientParams;
  onExtend: (authorization: ChangeableAuthorization) => Promise<void>;
}

export function ChangeList({ all, patient, onExtend }: ChangeListProps) {
  const [type, setType] = useState<AuthorizationType>('PRESTACIONES');
  const [filter, setFilter] = useState<ChangeFilter>(NO_FILTER);
  const { openSheet } = useScreenSheets();
  const shown = all.filter((one) => one.intent.value === type && meets(one, filter));

  // A filter does not outlive its type: tapping a radio, even the one already chosen, clears it.
  // The summary of the filter uses the same way out, so pressing it also returns the list to
  // services.
  function choose(next: AuthorizationType) {
    setType(next);
    setFilter(NO_FILTER);
  }

  // The sheet starts from the filter that holds when it is opened, and what it applies replaces
  // that filter as a whole.
  const openFilter = () => openSheet(<AuthorizationsFilter filter={filter} onApply={setFilter} />);

  // `choice` packs the type and the filter into one text that differs as soon as either does:
  // services filtered by number 80001 give 'PRESTACIONES,80001,,'. Page controls are asked for
  // from the eleventh authorisation on; ten still fit on one page.
  return (
    <Pager
      data={shown}
      choice={[type, ...Object.values(filter)].join()}
      numItems={PER_PAGE}
      renderPagination={shown.length > PER_PAGE}
      renderItem={({ item, index }) => (
        <CardChangesAuthorizations
          authorization={item}
          patient={patient}
          isFirst={index === 0}
          onExtend={() => onExtend(item)}
        />
      )}
      ListHeaderComponent={
        <View style={styles.header}>
          <Text>{GlobalData.StringConstants.MSG_SELECCIONA_TIPO_AUTORIZACION}</Text>
          <View>
            <RadioGroup value={type}>
              {TYPES.map(([label, value]) => (
                <Radio
                  key={value}
                  variant="contained"
                  label={label}
                  value={value}
                  onPress={() => choose(value)}
                />
              ))}
            </RadioGroup>
          </View>
          <FilterButton onPress={openFilter} />
          {isFiltering(filter) && (
            <DateRangeFilter
              dateStart={filter.initialDate}
              dateEnd={filter.finalyDate}
              numAuthorizations={filter.number}
              onPress={() => choose('PRESTACIONES')}
            />
          )}
          {shown.length > 0 ? (
            <Text variant="h3" bold role="heading">
              Mis autorizaciones
            </Text>
          ) : (
            <Card>
              <CardContent style={styles.message}>
                <Text align="center">{emptyText(filter)}</Text>
              </CardContent>
            </Card>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: 16, paddingTop: 24, paddingBottom: 8 },
  message: { padding: 20 },
});
