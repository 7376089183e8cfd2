import { pictureAddress } from '@/core/base64';
import { getDefaultFotoUser } from '@/core/pictures';
import { shrinkPicture } from '@/platform/pictures';

/** In letters. An Android phone can write a longer entry into its store, but not read it again. */
const LONGEST_KEPT = 300_000;

/** In pixels: the largest portrait of the application, on a sharp screen. */
const WIDTH = 400;

const toAddress = (base64: string) => pictureAddress('jpg', base64);

/** The member's portrait as the phone keeps it, however large the company's own is. */
export async function keptPortrait(base64: string): Promise<string> {
  const portrait = toAddress(base64);
  if (portrait.length <= LONGEST_KEPT) return portrait;
  return toAddress(await shrinkPicture(portrait, WIDTH).catch(getDefaultFotoUser));
}
