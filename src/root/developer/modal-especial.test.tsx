import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { WindowPlace } from '@/platform/modal-window';
import { useFeaturesStore } from './features-store';
import { ModalEspecial } from './modal-especial';

const press = (name: string, position = 0) =>
  act(async () => fireEvent.press(screen.getAllByRole('button', { name })[position]));

async function open() {
  render(<ModalEspecial />, { wrapper: WindowPlace });
  act(useFeaturesStore.getState().openSpecialFeatures);
  await screen.findByText('Dev mode');
}

let logged: jest.SpyInstance;
beforeEach(() => {
  logged = jest.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => {
  act(useFeaturesStore.getState().closeSpecialFeatures);
  logged.mockRestore();
});

it('gives every build its identifier, opened or not', async () => {
  render(<ModalEspecial />);
  await waitFor(async () =>
    expect(await getValueFromAsyncStorage('trackingSessionId')).toMatch(/^[\da-f-]{36}$/),
  );
  expect(screen.toJSON()).toBeNull();
});

it('turns each flag of the running process by itself', async () => {
  const before = { ...GlobalData.specialFeatures };
  await open();
  const toggle = screen.getByRole('switch', { name: 'Cuando los servicios estan caidos' });
  fireEvent(toggle, 'valueChange', true);
  expect(GlobalData.specialFeatures).toEqual({ ...before, environmentalProblems: true });
  Object.assign(GlobalData.specialFeatures, before);
});

it('shows and logs stored values and constants, and no secret', async () => {
  await setValueFromAsyncStorage('persona', { nombre: 'Elena', password: 'Sandbox.2026' });
  await setValueFromAsyncStorage('keyTicket' as never, 'TGT-123');
  GlobalData.setItem('login', new Map([['st_token', 'ST-123']]));
  GlobalData.addStringConstants({ UMBRA: 'Basic c2VjcmV0' });
  await open();
  await press('Modify');
  expect(await screen.findByPlaceholderText('{"nombre":"Elena","password":"••••"}')).toBeVisible();
  await press('View');
  await press('View', 1);
  await press('View StringConstants');
  expect(logged).toHaveBeenCalledTimes(3);
  const everything = JSON.stringify([screen.toJSON(), logged.mock.calls]);
  expect(everything).toContain('Elena');
  expect(everything).not.toMatch(/Sandbox\.2026|TGT-123|ST-123|c2VjcmV0/);
  await press('Modify');
});

it('changes and removes stored entries, and stores nothing that was not typed', async () => {
  await setValueFromAsyncStorage('tourStart', 'true');
  await open();
  await press('Modify');
  const field = await screen.findByLabelText('tourStart');
  await act(async () => fireEvent(field, 'submitEditing'));
  expect(await getValueFromAsyncStorage('tourStart')).toBe(true);
  fireEvent.changeText(field, 'nunca');
  await act(async () => fireEvent(screen.getByLabelText('tourStart'), 'submitEditing'));
  expect(await getValueFromAsyncStorage('tourStart')).toBe('nunca');
  await press('Eliminar tourStart');
  expect(await getValueFromAsyncStorage('tourStart')).toBeNull();
  expect(screen.queryByLabelText('tourStart')).toBeNull();
});
