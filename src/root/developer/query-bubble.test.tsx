import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { queryClient } from '@/core/query-client';
import { WindowPlace } from '@/platform/modal-window';
import { QueryBubble } from './query-bubble';

it('shows what the query cache holds, without secrets, and empties it', async () => {
  queryClient.setQueryData(['getPatient', 'CC'], { name: 'Elena', token: 'Bearer 1' });
  render(<QueryBubble />, { wrapper: WindowPlace });
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Query cache' })));
  expect(screen.getByRole('heading', { name: 'getPatient · CC' })).toBeVisible();
  expect(screen.getByText(/Elena/)).toBeVisible();
  expect(screen.queryByText(/Bearer/)).toBeNull();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Clear cache' })));
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
});
