/*
 * Draws a form in the shared frame under a second screen, goes back to it, and counts the shields
 * that hold off presses.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Button } from '@/kit/button/button';
import { openScreens } from '../../../test/screen';
import { navigationRef } from '../navigation';
import { Container } from './container';

const Form = () => (
  <Container isButtom>
    <Button text="Cancelar" />
  </Container>
);

test('a screen that comes up again takes no press that was meant for the one above it', async () => {
  openScreens({ Form, Detail: () => null });
  const shields = () => screen.queryAllByTestId('shield', { includeHiddenElements: true }).length;
  // Shields from the first opening must be gone, or the count after going back would prove
  // nothing.
  await waitFor(() => expect(shields()).toBe(0));
  act(navigationRef.goBack);
  // Over the way to the menu, the button, the way back and the tabs.
  expect(shields()).toBe(4);
  await waitFor(() => expect(shields()).toBe(0));
});
