import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { Config, QuorvaneProvider } from '@/kit/context/quorvane-context';
import { theme } from '@/kit/theme/theme';
import { loadFonts } from '@/kit/text/load-fonts';
import { Alert } from '@/shell/alert';
import { BottomSheet } from '@/shell/bottom-sheet';
import { LayoutActions } from '@/shell/layout-actions';
import { CardUser } from '@/shell/lists/card-user';
import { ListButtons } from '@/shell/lists/list-buttons';
import { Pager } from '@/shell/lists/pager';
import { ModalFactories } from '@/shell/modal-factories';
import { ModalsData } from '@/shell/modals-data';
import { BottomSelectRadioList } from '@/shell/pickers/bottom-select-radio-list';
import { ModalSelectInitalStateBase, ModalSelectRadioList } from '@/shell/pickers/modal-select-radio-list';
import { useBottomSelectRadioListStore } from '@/shell/pickers/radio-list-store';
import { NewMethodPay } from '@/shell/reminders/new-method-pay';
import { useVerifyContract, VerifyContractModal } from '@/shell/reminders/verify-contract';

const CITIES = Array.from({ length: 120 }, (_, i) => ({ n: i % 7 ? `Municipio ${i}` : `San José de la Fragua del Norte ${i}`, c: i + 1 }));
const w = globalThis as any;
const photo = { uri: 'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==' };

function App() {
  const [view, setView] = useState('menu');
  w.setView = setView;
  w.notice = (name: string, ...a: any[]) => LayoutActions.notifyModal((ModalFactories as any)[name](...a));
  w.data = (kind: any, id: any) => LayoutActions.notifyModal(ModalsData(kind, id));
  w.content = (x: any) => useBottomSheetStore.setState({ isVisible: true, content: x, closeInOverlay: true });
  w.pay = () => w.content(<NewMethodPay />);
  w.picker = () => {
    const s = useBottomSelectRadioListStore.getState();
    s.setHeader('Elige tu ciudad o municipio'); s.setSearch(true); s.setHeaderSubtitle('Selecciona el municipio en el que vives'); s.setRadioDataItems(CITIES);
    w.content(<BottomSelectRadioList othersButton customRadioKeys={{ label: 'n', value: 'c' }} />);
  };
  w.bubble = () => useVerifyContract.setState({ visible: true });
  w.close = () => useBottomSheetStore.getState().closeBottomSheet();
  return (
    <QuorvaneProvider theme={theme} config={Config}>
      <View style={{ flex: 1, backgroundColor: '#f1f1f1' }}>
        {view === 'menu' && (
          <ScrollView>
            <ListButtons data={[{ id: '1', titulo: 'COMPRAR VALES', action: 'a' }, { id: '2', titulo: 'Consulta el histórico de tus actualizaciones de datos', action: 'b' }, { id: '3', titulo: 'x', action: 'x', loading: true }]} />
          </ScrollView>
        )}
        {view === 'people' && (
          <Pager
            data={Array.from({ length: 33 }, (_, i) => i)}
            numItems={4}
            renderItem={({ item }) => (
              <View style={{ marginVertical: 8 }}>
                <CardUser photoUser={photo} NameUser="MORALES_PEÑARANDA,MARÍA FERNANDA_DE LOS ÁNGELES" typoDocument="CC" numDocument={10100001 + item} typeBeneficiario="HIJO(A) DEL CONYUGE O COMPAÑERO PERMANENTE"
                  withCheckBox={item % 4 === 1} checked onPressCard={item % 4 === 0 ? () => {} : undefined} hasDate={item % 4 === 2} date="12/03/2026" textButtton={item % 4 === 2 ? 'Fecha de viaje' : undefined} onPressButton={() => {}} enableDate loadingProps={item % 4 === 3} />
              </View>
            )}
          />
        )}
        {view === 'full' && <ModalSelectRadioList {...ModalSelectInitalStateBase} open headerTitle="Elige" headerSubtitle={{ title: 'Municipio', searchable: true }} radioDataItems={CITIES} customRadioKeys={{ label: 'n', value: 'c' }} radioValue={3} />}
        <VerifyContractModal />
      </View>
      <Alert />
      <BottomSheet />
    </QuorvaneProvider>
  );
}
loadFonts();
registerRootComponent(App);
