import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { HtmlText } from './html-text';

test('markup becomes bold pieces, lines and signs; the rest of it is never shown', () => {
  render(
    <HtmlText html={'<p>Uno<br/><b class="x">dos</b> &amp; <strong>tres</strong></p><i>fin</i>'} />,
  );
  expect(screen.getByText('Uno\ndos & tres\nfin')).toBeOnTheScreen();
  expect(screen.getByText('dos')).toHaveStyle({ fontFamily: 'Figtree-Bold' });
});

test('a link opens its address, unless that would run something', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  render(
    <HtmlText
      html={
        'Mira <a class="x" href="https://viajes.test/?a=1&amp;b=2"><b>aquí</b></a> o <a href="javascript:x()">allá</a>.'
      }
    />,
  );
  expect(screen.getByText('Mira aquí o allá.')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('link', { name: 'aquí' }));
  fireEvent.press(screen.getByRole('link', { name: 'allá' }));
  expect(open.mock.calls).toEqual([['https://viajes.test/?a=1&b=2']]);
});
