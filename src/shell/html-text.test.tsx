import { render, screen } from '@testing-library/react-native';
import { HtmlText } from './html-text';

test('markup becomes bold pieces, lines and signs; the rest of it is never shown', () => {
  render(
    <HtmlText html={'<p>Uno<br/><b class="x">dos</b> &amp; <strong>tres</strong></p><i>fin</i>'} />,
  );
  expect(screen.getByText('Uno\ndos & tres\nfin')).toBeOnTheScreen();
  expect(screen.getByText('dos')).toHaveStyle({ fontFamily: 'Figtree-Bold' });
});
