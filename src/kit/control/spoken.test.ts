import { spoken as spokenByIphone } from './spoken.ios';

test.each([
  [
    { role: 'checkbox', 'aria-checked': true },
    { role: 'switch', 'aria-checked': true },
  ],
  [
    { role: 'radio', 'aria-checked': true },
    { role: 'button', 'aria-selected': true },
  ],
  [
    { role: 'tab', 'aria-selected': false },
    { role: 'button', 'aria-selected': false },
  ],
  [
    { role: 'combobox', 'aria-valuetext': 'Bogotá', 'aria-expanded': false },
    { role: 'button', 'aria-valuetext': 'Bogotá, cerrado' },
  ],
] as const)(
  'an iPhone hears no role or state that it would read in English: %o',
  (control, said) => {
    expect(JSON.parse(JSON.stringify(spokenByIphone(control)))).toEqual(said);
  },
);
