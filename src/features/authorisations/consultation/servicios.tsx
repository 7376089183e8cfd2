/*
 * Shows a patient's authorisations as a searchable, paged list with one card for each service.
 * `withParams` makes sure of a patient, `PatientServices` loads his requests through `DataScreen`,
 * and `ServiceList` narrows them with `useAuthorizationSearch` before `groupByService` turns them
 * into cards. Text from the search field and filters from the sheet both end in that hook, which
 * holds the criteria in force.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';
import { FilterButton } from '@/shell/lists/filter-button';
import { Pager } from '@/shell/lists/pager';
import { goToHome } from '@/shell/navigation';
import { serverAllows } from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { withParams } from '@/shell/screen/with-params';
import { useMicroFront } from '@/web-apps/hosts-store';
import { DateRangeFilter } from '../date-range-filter';
import { choosePatient, openAuthorisations, type PatientParams, PatientTitle } from '../patient';
import { AuthorizationsConsultationFilter } from './authorizations-consultation-filter';
import {
  type AuthorizationRequestEntry,
  loadAuthorizations,
  readRequests,
} from './consultation-service';
import { ServiceCard } from './service-card';
import { groupByService } from './service-groups';
import { NO_FILTER, useAuthorizationSearch } from './use-authorization-search';

/**
 * Page controls appear from the ninth service on; up to 8 fit on one page.
 */
const PER_PAGE = 8;
const TYPING_PAUSE_MS = 300;

/** Whoever came by a sidebar goes back to the home, everybody else to the authorisations' page. */
function useWayBack(): () => void {
  // The initial state keeps the flag as it was on the first render. The effect below clears it in
  // the store, so reading the store again later would always lead to the authorisations' page.
  const [cameFromSidebar] = useState(() => useMicroFront.getState().navigatedFromSidebar);
  useEffect(() => useMicroFront.getState().setNavigatedFromSidebar(false), []);
  return cameFromSidebar ? goToHome : openAuthorisations;
}

/**
 * Serves both the button that changes the patient and the case where the screen is opened without
 * one.
 */
const chooseAnother = () => choosePatient('consultar');

/** The authorisations of a patient, one card for each service. */
function PatientServices({ userSel, totalAceptados }: PatientParams) {
  // One way back serves both `loadAuthorizations` and the screen data. The count of patients goes
  // through `Number` below because it may be a text: '1' and 1 both hide the change of user.
  const leave = useWayBack();
  const authorizations = useScreenData({
    checks: [serverAllows('MODULE_CONSULTA_AUTORIZACION')],
    read: () => readRequests(userSel),
    load: (requests) => loadAuthorizations(requests, userSel, leave),
    leave,
  });
  useEffect(() => {
    reportFirebaseEvent(FIREBASE_EVENTS.CONSULT_AUTORIZATION_VIEWED);
  }, []);

  return (
    <DataScreen
      from={authorizations}
      subHeader={<PatientTitle title="Consultar autorizaciones" patient={userSel} />}
      chanceUsers={Number(totalAceptados) !== 1}
      onPressChanceUsers={chooseAnother}
      isButtom
      onPress={openAuthorisations}
    >
      {(all) => <ServiceList all={all} patient={{ userSel, totalAceptados }} />}
    </DataScreen>
  );
}

export const Servicios = withParams<'ServiciosAutorizaciones'>(
  'userSel',
  chooseAnother,
  PatientServices,
);

interface ServiceListProps {
  all: readonly AuthorizationRequestEntry[];
  patient: PatientParams;
}

/**
 * Requests are narrowed first and grouped afterwards, so a card counts only the authorisations in
 * the requests that were found. The service name can be the key of an item because
 * `groupByService` makes just one group for each name.
 */
function ServiceList({ all, patient }: ServiceListProps) {
  const { entries, filter, findAuthorization, filterAuthorization } = useAuthorizationSearch(all);
  const { openSheet } = useScreenSheets();
  const groups = groupByService(entries);

  // The sheet is built at the press, with the filter in force at that moment as its starting
  // point.
  const openFilter = () =>
    openSheet(<AuthorizationsConsultationFilter filter={filter} onApply={filterAuthorization} />);

  return (
    <Pager
      data={groups}
      numItems={PER_PAGE}
      renderPagination={groups.length > PER_PAGE}
      renderItem={({ item }) => <ServiceCard group={item} patient={patient} />}
      keyExtractor={([{ descripcionServicio }]) => descripcionServicio}
      ListHeaderComponent={
        <View style={styles.header}>
          <FilterButton onPress={openFilter} />
          <Text>{GlobalData.StringConstants.TEXT_INFO_BUSCAR}</Text>
          <SearchField onSearch={findAuthorization} />
          {Boolean(filter.stateAuth || filter.initialDate) && (
            <DateRangeFilter
              stateAuth={filter.stateAuth}
              dateStart={filter.initialDate}
              dateEnd={filter.finalyDate}
              onPress={() => filterAuthorization(NO_FILTER)}
            />
          )}
        </View>
      }
    />
  );
}

/**
 * Keeps the typed text to itself, so a key press redraws the field and not the list.
 */
function SearchField({ onSearch }: { onSearch: (text: string) => void }) {
  const [text, setText] = useState('');
  // Each change cancels the timer before it, so only the text that stands for 300 ms is searched;
  // an emptied field doesn't wait. `onSearch` stays out of the dependencies: it is a new function
  // on each render of the list, and a search that finds something renders the list, so naming it
  // would search again without end.
  useEffect(() => {
    const timer = setTimeout(() => onSearch(text.trim()), text ? TYPING_PAUSE_MS : 0);
    return () => clearTimeout(timer);
  }, [text]);
  return (
    <Input
      variant="outlined"
      label="Buscar autorización"
      placeholder="Buscar"
      returnKeyType="search"
      endIcon={<Icon type="regular" name="Search" width={16} height={16} />}
      value={text}
      onChangeText={setText}
    />
  );
}

const styles = StyleSheet.create({ header: { gap: 16, paddingTop: 24, paddingBottom: 8 } });
