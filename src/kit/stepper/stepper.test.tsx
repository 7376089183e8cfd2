import { render, screen } from '@testing-library/react-native';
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
