/*
 * Checks what an icon button reports when pressed and how it is styled. Both tests draw the button
 * once and then redraw it with other props, so they also cover the change from one state to the
 * other.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppDynamicsMannager } from '../context/quorvane-context';
import { theme } from '../theme/theme';
import { IconButton } from './icon-button';

const { tonalitys } = theme.colors;

// Puts the real setSessionFrame back after each test, so that the spy does not leak into the next.
afterEach(() => jest.restoreAllMocks());

test('reports a press before it is handled, and none while disabled', () => {
  // One list takes both the report and the handler call, so comparing it checks their order as
  // well as their number; a press that got through while disabled would add a further entry.
  const events: string[] = [];
  jest.spyOn(AppDynamicsMannager, 'setSessionFrame').mockImplementation((label) => {
    events.push(label);
    return label;
  });
  const button = (disabled: boolean) => (
    <IconButton
      aria-label="Agregar"
      name="Plus"
      disabled={disabled}
      onPress={() => events.push('handled')}
    />
  );
  render(button(false));
  fireEvent.press(screen.getByRole('button', { name: 'Agregar' }));
  screen.rerender(button(true));
  fireEvent.press(screen.getByRole('button', { name: 'Agregar', disabled: true }));
  expect(events).toEqual(['NMB IconButton onPress name: Plus', 'handled']);
});

test('the ring has no inside, and custom styles replace the set', () => {
  const look = { 'aria-label': 'Inicio', name: 'Home' } as const;
  render(<IconButton {...look} variant="outlined" />);
  const ring = screen.getByRole('button');
  expect(ring).toHaveStyle({ borderWidth: 2, borderColor: tonalitys.main[600], padding: 8 });
  expect(ring).not.toHaveStyle({ backgroundColor: tonalitys.main[600] });

  // Gives no radius, so the 100 expected below can come only from the shared round style, which
  // custom styles do not replace.
  const customStyles = { icon: { backgroundColor: 'red' }, pressed: {}, disabled: {} };
  screen.rerender(<IconButton {...look} customStyles={customStyles} />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: 'red', borderRadius: 100 });
});
