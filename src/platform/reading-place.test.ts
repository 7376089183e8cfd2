import { AccessibilityInfo, type HostInstance } from 'react-native';
import { keepPlace, readFrom, readMeanwhile } from './reading-place';

const place = () => ({ isConnected: true }) as { isConnected: boolean } & HostInstance;
const frame = () => new Promise(requestAnimationFrame);
/** What leads back waits for a frame of its own first. */
const drawn = () => frame().then(frame);

test.each([
  ['back to what was pressed before', false],
  ['not away from the screen to which it has led', true],
])('a screen reader comes to what opens, and then %s', async (_, leadsAway) => {
  const read = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear();
  const [button, dialog, close, heading] = [place(), place(), place(), place()];
  keepPlace(button);
  const end = readMeanwhile(dialog);
  // Before it is drawn the phone doesn't know it.
  expect(read).not.toHaveBeenCalled();
  await drawn();
  keepPlace(close);
  dialog.isConnected = false;
  close.isConnected = false;
  end();
  if (leadsAway) readFrom(heading);
  await drawn();
  expect(read.mock.calls.map(([to]) => to)).toEqual([dialog, leadsAway ? heading : button]);
});
