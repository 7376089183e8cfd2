import { readHtml } from './html';

const textOf = (html: string) =>
  readHtml(html)
    .flatMap(({ pieces }) => pieces.map(({ text }) => text))
    .join('');

test.each([
  ['Atenci&oacute;n &#8211; hoy &amp;lt; ma&#xF1;ana', 'Atención – hoy &lt; mañana'],
  ['Solo\n   con\r\n\tcita', 'Solo con cita'],
  ['<p>Uno </p>\n<p> dos<br>\n tres</p>', 'Uno\ndos\ntres'],
  ['<ul><li>Lunes</li><li>Martes</li></ul>fin', '• Lunes\n• Martes\nfin'],
  ['a<br><br>b', 'a\n\nb'],
  ['<style>p { color: red }</style><!-- <b> -->Hola<script>x()</script>', 'Hola'],
  ['3 < 5 &desconocido; &#0;', '3 < 5 &desconocido; &#0;'],
  ['<o:p></o:p>', ''],
])('%j reads %j', (html, expected) => {
  expect(textOf(html)).toBe(expected);
});

test('a link is one passage, with its bold words', () => {
  expect(readHtml(`Mira <a class=x href='https://v.test/?a&amp;b'>el <b>plan</b></a> hoy`)).toEqual(
    [
      { pieces: [{ text: 'Mira ', isBold: false }] },
      {
        link: 'https://v.test/?a&b',
        pieces: [
          { text: 'el ', isBold: false },
          { text: 'plan', isBold: true },
        ],
      },
      { pieces: [{ text: ' hoy', isBold: false }] },
    ],
  );
});

test('a text without end is cut before it is read, and not within a tag', () => {
  const start = 'a'.repeat(9990);
  expect(textOf(`${start}<a href="https://v.test">más</a>`)).toBe(`${start}…`);
});
