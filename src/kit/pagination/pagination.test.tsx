import { fireEvent, render, screen } from '@testing-library/react-native';
import { pageWindow } from './page-window';
import { Pagination } from './pagination';

test.each([
  { count: 10, page: 1, boundary: 1, shown: '1 2 3 gap 10' },
  { count: 10, page: 6, boundary: 1, shown: '6 7 8 gap 10' },
  { count: 10, page: 7, boundary: 1, shown: '7 8 9' },
  { count: 10, page: 9, boundary: 1, shown: '8 9 10' },
  { count: 10, page: 10, boundary: 0, shown: '8 9 10' },
  { count: 10, page: 1, boundary: 0, shown: '1 2 3' },
  { count: 10, page: 1, boundary: 2, shown: '1 2 3 gap 9 10' },
  { count: 5, page: 1, boundary: 1, shown: '1 2 3 gap 5' },
  { count: 4, page: 1, boundary: 1, shown: '1 2 3' },
  { count: 3, page: 2, boundary: 1, shown: '1 2 3' },
  { count: 0, page: 1, boundary: 1, shown: '' },
])('page $page of $count with $boundary last pages', ({ count, page, boundary, shown }) => {
  expect(pageWindow(count, page, 1, boundary).join(' ')).toBe(shown);
});

test.each(['standard', 'slider'] as const)('%s reports the page to go to', (variant) => {
  const onPageChange = jest.fn();
  render(
    <Pagination
      variant={variant}
      count={3}
      page={3}
      onPageChange={(_event, page) => onPageChange(page)}
    />,
  );
  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName(/Página 3/);
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  expect(onPageChange.mock.calls.flat()).toEqual(
    variant === 'standard' ? [1, 2, 1, 2, 3] : [1, 2, 3],
  );
});
