import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from '../button/button';
import { AppDynamicsMannager } from '../context/quorvane-context';
import { Text } from '../text/text';
import { Card, CardHeader } from './card';

test.each([
  [undefined, 'NMB Card onPress '],
  [{ moreData: '' }, 'NMB Card onPress '],
  [{ moreData: 'Vales' }, 'NMB Card onPress moreData: Vales'],
])('a press with %j is reported as "%s"', (appDynamics, label) => {
  const report = jest.spyOn(AppDynamicsMannager, 'setSessionFrame').mockClear();
  const onPress = jest.fn();
  render(
    <Card onPress={onPress} appDynamics={appDynamics}>
      <Text>Vales</Text>
    </Card>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Vales' }));
  expect(report.mock.calls).toEqual([[label]]);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a card that only frames leaves its controls to the screen reader', () => {
  render(
    <Card>
      <CardHeader title="Pago" styles={{ title: { color: 'red' } }} />
      <Button text="pagar" />
    </Card>,
  );
  expect(screen.getAllByRole('button')).toHaveLength(1);
  expect(screen.getByText('Pago')).toHaveStyle({ color: 'red' });
});
