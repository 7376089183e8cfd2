import { fireEvent, render, screen } from '@testing-library/react-native';
import { Stepper } from './stepper';

const steps = [{ label: 'Resumen' }, { label: 'Pago' }];

test.each([
  [0, ['pendiente', 'pendiente']],
  [1, ['actual', 'pendiente']],
  [2, ['completado', 'actual']],
  [3, ['completado', 'completado']],
])('step %i of two', (activeStep, states) => {
  render(<Stepper steps={steps} activeStep={activeStep} />);
  const names = screen.getAllByRole('img').map((step) => step.props['aria-label']);
  expect(names).toEqual([`Paso 1 de 2, Resumen, ${states[0]}`, `Paso 2 de 2, Pago, ${states[1]}`]);
});

test('where a word would be broken only the current step has its label', () => {
  render(<Stepper steps={[...steps, { label: 'Confirmación' }]} activeStep={2} />);
  const become = (width: number) =>
    fireEvent(screen.getAllByRole('img')[0], 'layout', { nativeEvent: { layout: { width } } });
  become(500);
  expect(screen.getByText('Confirmación')).toBeOnTheScreen();
  become(300);
  expect(screen.queryByText('Confirmación')).toBeNull();
  expect(screen.getByText('Pago', { includeHiddenElements: true })).toBeOnTheScreen();
});
