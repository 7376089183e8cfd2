/** "PLAN MÉDICO" becomes "Plan Médico": every run of letters, digits and underscores is a word. */
export function capitalizeFirstLetter(text: string): string {
  return text
    .toLowerCase()
    .replace(/(^|[^\p{L}\p{M}\p{N}_])(\p{L})/gu, (_, before: string, letter: string) => {
      return before + letter.toUpperCase();
    });
}

/** "SANTA FE D.C" becomes "Santa Fe D.C" when "d.c" is an exception. */
export function capitalizeWithException(text: string, exceptions: readonly string[]): string {
  return text
    .split(' ')
    .map((word) =>
      exceptions.includes(word.toLowerCase())
        ? word.toUpperCase()
        : word.charAt(0).toUpperCase() + word.slice(1).toLowerCase(),
    )
    .join(' ');
}

const MARKUP: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** Text that stays text in a page, also inside the quotes of an attribute. */
export const escapeMarkup = (text: string) => text.replace(/[&<>"']/g, (sign) => MARKUP[sign]);
