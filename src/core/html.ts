/** The names of the characters from code 160 on, in their order. */
const LATIN =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute thorn yuml';

const SIGNS = new Map([
  ...LATIN.split(' ').map((name, at) => [name, String.fromCharCode(160 + at)] as const),
  ...Object.entries({
    amp: '&',
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    ndash: '–',
    mdash: '—',
    lsquo: '‘',
    rsquo: '’',
    ldquo: '“',
    rdquo: '”',
    bull: '•',
    hellip: '…',
    euro: '€',
    trade: '™',
  }),
]);

function readSign(entity: string, name: string): string {
  if (!name.startsWith('#')) return SIGNS.get(name) ?? entity;
  const code = Number(name.slice(1).replace(/^x/i, '0x'));
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
}

/** "Atenci&oacute;n &#8211; hoy" becomes "Atención – hoy". */
const readSigns = (text: string) => text.replace(/&(#?\w+);/g, readSign);

/** Text that is drawn in one way. */
interface HtmlPiece {
  text: string;
  isBold: boolean;
}

/** Pieces that lead to the same address, or nowhere. */
export interface HtmlPassage {
  link?: string;
  pieces: HtmlPiece[];
}

const TOKENS = /<!--.*?-->|<(script|style)\b.*?<\/\1\s*>|<(\/?)([a-z]\w*)([^>]*)>|[^<]+|</gis;
const BOLD = /^(b|strong|th|h\d)$/i;
const OWN_LINE = /^(p|div|ul|ol|li|h\d|table|tr|hr|section|blockquote)$/i;
const ADDRESS = /\bhref\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))/i;

/**
 * The search for the end of a tag or comment may run through the whole rest of the text. A long text
 * with many unclosed ones would freeze the screen.
 */
const MOST_LETTERS = 10_000;

/** Cuts off what is too long, but never in the middle of a tag. */
const shorten = (html: string) =>
  html.length > MOST_LETTERS
    ? `${html.slice(0, MOST_LETTERS).replace(/<\/?[a-z][^<>]*$/i, '')}…`
    : html;

/** The text of a page's piece with its bold words, lines and links. Everything else drops out. */
export function readHtml(html: string): HtmlPassage[] {
  const passages: HtmlPassage[] = [];
  let last: HtmlPiece | undefined;
  let bold = 0;
  let link: string | undefined;
  // Blanks and line ends count only between words.
  let gap = '';

  function add(words: string) {
    let passage = passages.at(-1);
    // A gap beside a link isn't part of it.
    const leavesLink = passage?.link !== undefined && passage.link !== link;
    if (last && !leavesLink) last.text += gap;
    const text = last && leavesLink ? gap + words : words;
    gap = '';
    if (!passage || passage.link !== link) {
      passage = { link, pieces: [] };
      passages.push(passage);
      last = undefined;
    }
    if (last?.isBold === bold > 0) last.text += text;
    else {
      last = { text, isBold: bold > 0 };
      passage.pieces.push(last);
    }
  }

  function addText(source: string) {
    const text = source.replace(/[ \t\r\n\f]+/g, ' ');
    const words = text.replace(/^ | $/g, '');
    if (text.startsWith(' ')) gap ||= ' ';
    if (!words) return;
    add(readSigns(words));
    if (text.endsWith(' ')) gap = ' ';
  }

  for (const [token, , slash, tag, attributes] of shorten(html).matchAll(TOKENS)) {
    if (!token.startsWith('<') || token === '<') {
      addText(token);
      continue;
    }
    if (!tag) continue;
    const isEnd = slash === '/';
    if (/^br$/i.test(tag)) gap = `${gap.replace(' ', '')}\n`;
    if (/^t[dh]$/i.test(tag)) gap ||= ' ';
    if (OWN_LINE.test(tag) && !gap.includes('\n')) gap = '\n';
    if (BOLD.test(tag)) bold = Math.max(0, bold + (isEnd ? -1 : 1));
    if (/^li$/i.test(tag) && !isEnd) addText('• ');
    if (/^a$/i.test(tag)) {
      const [, ...found] = (!isEnd && ADDRESS.exec(attributes)) || [];
      const address = found.find(Boolean);
      link = address && readSigns(address);
    }
  }
  return passages;
}
