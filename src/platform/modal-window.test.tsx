import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Boundary } from '@/shell/boundary';
import { ModalWindow, WindowPlace } from './modal-window';

const windows = (...open: string[]) => (
  <>
    <Text>application</Text>
    {['first', 'second', 'urgent'].map((name) => (
      <ModalWindow key={name} isUrgent={name === 'urgent'} visible={open.includes(name)}>
        <Text>{name}</Text>
      </ModalWindow>
    ))}
  </>
);

/** What lies on top: the member, his screen reader and his finger reach nothing else. */
const reached = () =>
  screen.getAllByText(/application|first|second|urgent/).map((text) => text.props.children);

test('on an iPhone windows open, cover each other and close in any order', () => {
  const { rerender } = render(windows(), { wrapper: WindowPlace });
  for (const [open, top] of [
    [['second'], 'second'],
    [['second', 'first'], 'first'],
    [['first'], 'first'],
    [['second'], 'second'],
    [[], 'application'],
  ] as const) {
    rerender(windows(...open));
    expect(reached()).toEqual([top]);
  }
});

test('nothing opens over an urgent window, but after it', () => {
  const { rerender } = render(windows('first'), { wrapper: WindowPlace });
  rerender(windows('first', 'urgent'));
  rerender(windows('first', 'urgent', 'second'));
  expect(reached()).toEqual(['urgent']);
  rerender(windows('first', 'second'));
  expect(reached()).toEqual(['second']);
});

test('what can not be drawn in a window breaks what opened it, and nothing else', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <>
      <Text>another screen</Text>
      <Boundary text="broken" wayOut="Volver" onLeave={() => {}}>
        <ModalWindow>
          <Text>{{ not: 'a text' } as unknown as string}</Text>
        </ModalWindow>
      </Boundary>
    </>,
    { wrapper: WindowPlace },
  );
  expect(screen.getByText('broken')).toBeOnTheScreen();
  expect(screen.getByText('another screen')).toBeOnTheScreen();
});
