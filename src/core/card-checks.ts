interface CardBrand {
  begins: RegExp;
  lengths: number[];
  codeLength: number;
}

const BRANDS: CardBrand[] = [
  { begins: /^4/, lengths: [16, 18, 19], codeLength: 3 },
  { begins: /^(5[1-5]|2[2-7])/, lengths: [16], codeLength: 3 },
  { begins: /^3[47]/, lengths: [15], codeLength: 4 },
  { begins: /^3(0|6|8|9)/, lengths: [14, 16, 19], codeLength: 3 },
];

const digitsOf = (cardNumber: string) => cardNumber.replace(/[\s-]/g, '');

function brandOf(cardNumber: string): CardBrand | undefined {
  return BRANDS.find(({ begins }) => begins.test(digitsOf(cardNumber)));
}

/** Luhn's check: the sum of the digits, every second one doubled, is a multiple of ten. */
function sumIsRight(digits: string): boolean {
  const sum = [...digits].reverse().reduce((total, digit, at) => {
    const value = Number(digit) * (at % 2 === 0 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

export function isCardNumber(cardNumber: string): boolean {
  const digits = digitsOf(cardNumber);
  return Boolean(brandOf(digits)?.lengths.includes(digits.length)) && sumIsRight(digits);
}

export function isSecurityCode(code: string, cardNumber: string): boolean {
  return /^\d+$/.test(code) && code.length === brandOf(cardNumber)?.codeLength;
}

/** Takes "MM/AA"; a card is good until its month ends. */
export function isExpiryAhead(text: string): boolean {
  const [month, year] = [Number.parseInt(text.slice(0, 2), 10), Number(`20${text.slice(3, 5)}`)];
  return month >= 1 && month <= 12 && new Date(year, month) > new Date();
}
