import { crc32, deflateSync } from 'node:zlib';

const SIZE = 120;
const COLOURS = ['2f6f8f', '8f4f6f', '4f7f4f', '8f6f2f', '5f5f9f'];

function chunk(type: string, content: Buffer) {
  const body = Buffer.concat([Buffer.from(type), content]);
  const length = Buffer.alloc(4);
  const check = Buffer.alloc(4);
  length.writeUInt32BE(content.length);
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, check]);
}

/** A PNG in two colours: `lit` says for every point which. */
export function picture(
  width: number,
  height: number,
  colours: [string, string],
  lit: (x: number, y: number) => boolean,
) {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // Eight bits a point, colours by palette.
  header.set([8, 3], 8);
  const rows = Array.from({ length: height }, (_, y) => [
    0,
    ...Array.from({ length: width }, (_, x) => Number(lit(x, y))),
  ]);
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(colours.join(''), 'hex')),
    chunk('IDAT', deflateSync(Buffer.from(rows.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]).toString('base64');
}

const within = (x: number, y: number, centre: [number, number], radius: number) =>
  Math.hypot(x - centre[0], y - centre[1]) < radius;

// Head and shoulders before a coloured wall.
const PORTRAITS = COLOURS.map((colour) =>
  picture(
    SIZE,
    SIZE,
    [colour, 'f4efe6'],
    (x, y) => within(x, y, [60, 46], 22) || within(x, y, [60, 122], 46),
  ),
);

/** The picture of whoever has this document number, in Base64. */
export const portrait = (number: string) => PORTRAITS[Number(number.at(-1)) % PORTRAITS.length];
