/** "PLAN MÉDICO" becomes "Plan Médico": every run of letters, digits and underscores is a word. */
export function capitalizeFirstLetter(text: string): string {
  return text
    .toLowerCase()
    .replace(/(^|[^\p{L}\p{M}\p{N}_])(\p{L})/gu, (_, before: string, letter: string) => {
      return before + letter.toUpperCase();
    });
}
