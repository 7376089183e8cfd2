import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { leaveSession } from '@/core/current-session';
import { WindowPlace } from '@/platform/modal-window';
import { phone } from '../../../test/device';
import { AlertPlace } from '../alert';
import { useAlertStore } from '../alert-store';
import { BottomSheet } from '../bottom-sheet';
import { useBottomSheetStore } from '../bottom-sheet-store';
import { type FileToSave, useFileStore } from './file-store';

const PDF = btoa('%PDF-1.4 una factura %%EOF');
const save = (...files: FileToSave[]) => useFileStore.getState().saveAndPreviewFiles(files);
const saved = () => [...phone.files.keys()];

const answers = (...responses: [body: string, status?: number][]) => {
  const next = [...responses];
  global.fetch = jest.fn(async () => {
    const [body, status = 200] = next.shift() ?? responses[0];
    return new Response(body, { status });
  });
};

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'], now: 1_700_000_000_000 });
  useAlertStore.setState({ show: false, message: '' });
  useBottomSheetStore.getState().closeBottomSheet();
});
afterEach(() => jest.useRealTimers());

it.each<[type: FileToSave['type'], name: string, path: string]>([
  ['Url', 'Factura Nº 1.PDF', '/documents/factura-n--1.pdf'],
  ['Binary', 'Soporte_de pago.pdf', '/documents/soporte-de-pago.pdf'],
  ['Base64', 'Soporte_de pago Nº 1.pdf', '/documents/Soporte_de pago Nº 1.pdf'],
  ['Base64', '../x.pdf', '/documents/x.pdf'],
  ['Base64', '..\\/.a\n/b.pdf', '/documents/ab.pdf'],
])('saves a %s file called "%s" as %s', async (type, fileName, path) => {
  answers([atob(PDF)]);
  const file = type === 'Base64' ? PDF : 'https://files.test/1 año';
  await expect(save({ type, file, fileName })).resolves.toMatchObject([
    { path, status: 'Downloaded' },
  ]);
  // The download leaves no copy in the cache.
  expect(saved()).toEqual([path]);
  expect(phone.files.get(path)).toBe(PDF);
});

it('keeps files of one name apart, within one call and from one to the next', async () => {
  const file: FileToSave = { type: 'Base64', file: PDF, fileName: 'a.pdf' };
  await save(file, file, file);
  await save(file);
  expect(saved()).toHaveLength(4);
  expect(saved().slice(0, 2)).toEqual(['/documents/a.pdf', '/documents/a.pdf-1700000000000.pdf']);
});

it.each<[why: string, responses: [string, number?][], name: string]>([
  ['another status than 200', [[atob(PDF), 404]], 'a.pdf'],
  ['an error page in place of the PDF', [['<html>']], 'a.PDF'],
])('refuses %s, and leaves nothing behind', async (_, responses, fileName) => {
  answers(...responses);
  const results = await save({ type: 'Url', file: 'https://files.test/1', fileName });
  expect(results?.[0].status).toBe('Error');
  expect(saved()).toEqual([]);
});

it('tells of one failure among several and shows no sheet; the other file stays', async () => {
  render(
    <>
      <AlertPlace layer="screens" />
      <BottomSheet />
    </>,
  );
  await act(async () => {
    await save(
      { type: 'Base64', file: PDF, fileName: 'a.pdf' },
      { type: 'Binary', file: '/cache/gone', fileName: 'b.pdf' },
    );
    jest.advanceTimersByTime(3000);
  });
  expect(screen.getByText('Error al descargar el archivo')).toBeVisible();
  expect(screen.queryByText('Archivo descargado')).toBeNull();
  expect(screen.queryByRole('button', { name: /Ver/ })).toBeNull();
  expect(saved()).toEqual(['/documents/a.pdf']);
});

it('shows nothing to whoever comes after the logout', async () => {
  render(<BottomSheet />, { wrapper: WindowPlace });
  const file: FileToSave = { type: 'Base64', file: PDF, fileName: 'a.pdf' };
  await act(async () => {
    const late = save(file);
    leaveSession();
    await late;
    jest.advanceTimersByTime(3000);
    await save(file);
    leaveSession();
    jest.advanceTimersByTime(3000);
  });
  expect(screen.UNSAFE_queryByType('Pdf' as never)).toBeNull();
  expect(useAlertStore.getState().show).toBe(false);
});

it('shows several files by name, one of them at a time, and the list again', async () => {
  render(<BottomSheet />, { wrapper: WindowPlace });
  await act(async () => {
    await save(
      { type: 'Base64', file: PDF, fileName: 'a.pdf' },
      { type: 'Base64', file: PDF, fileName: 'b.pdf' },
    );
    jest.advanceTimersByTime(1800);
  });
  expect(screen.getByText('Archivo descargado')).toBeVisible();
  expect(useBottomSheetStore.getState().closeInOverlay).toBe(true);

  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  fireEvent.press(screen.getByRole('button', { name: 'Ver b.pdf' }));
  act(() => jest.advanceTimersByTime(1800));
  expect(screen.UNSAFE_getByType('Pdf' as never).props.source.uri).toBe('file:///documents/b.pdf');
  expect(useBottomSheetStore.getState().closeInOverlay).toBe(false);

  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  act(() => jest.advanceTimersByTime(1300));
  expect(screen.getByRole('button', { name: 'Ver a.pdf' })).toBeVisible();
});
