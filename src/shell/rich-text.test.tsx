import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextProps } from 'react-native';
import { FormatBoldText, formatBold, HighlightText, styleBoldText } from './rich-text';

/** The pieces inside the paragraph, the bold ones between asterisks. */
function drawn() {
  const [, ...pieces] = screen.root.findAllByType('Text' as never);
  return pieces.map((piece: { props: TextProps }) => {
    const { fontWeight } = StyleSheet.flatten(piece.props.style);
    const text = [piece.props.children].flat().join('');
    return fontWeight === 'bold' ? `*${text}*` : text;
  });
}

it.each([
  ['Toca **Pagar** o **Salir**', ['Toca ', '*Pagar*', ' o ', '*Salir*', '']],
  ['uno **dos\ntres** cuatro', ['uno **dos\ntres** cuatro']],
  ['**dos\ntres**', ['*dos\ntres*']],
])('FormatBoldText draws %j', (text, pieces) => {
  render(<FormatBoldText text={text} />);
  expect(drawn()).toEqual(pieces);
});

it('formatBold drops the marks and the blank inside them', () => {
  render(formatBold('@Valor:@ $1.000 @ Total @'));
  expect(drawn()).toEqual(['', '*Valor:*', ' $1.000 ', '*Total*', '']);
});

it('styleBoldText draws up to the third asterisk', () => {
  render(styleBoldText('Vas a *eliminar* tu cuenta* y más'));
  expect(screen.getByText('Vas a eliminar tu cuenta')).toBeOnTheScreen();
  expect(drawn()).toEqual(['*eliminar*']);
});

it('HighlightText lets every occurrence be pressed, in capitals too', () => {
  const onPress = jest.fn();
  render(<HighlightText text="Descarga aquí o AQUÍ." highlight="aquí" onPress={onPress} />);
  fireEvent.press(screen.getByText('aquí'));
  fireEvent.press(screen.getByText('AQUÍ'));
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(drawn()).toEqual(['Descarga ', 'aquí', ' o ', 'AQUÍ', '.']);
});
