import type { ImageSourcePropType } from 'react-native';
import { builtInConstants } from './constants/catalogue';

const CARD_BRANDS = {
  VISA: builtInConstants.IMAGE_VISA_IMAGE,
  'MASTER CARD': builtInConstants.IMAGE_MASTERCARD_IMAGE,
  'CREDENCIAL MASTER CARD': builtInConstants.IMAGE_MASTERCARD_IMAGE,
  'DINERS CLUB': builtInConstants.IMAGE_DINERS_CLUB_IMAGE,
  'AMERICAN EXPRESS': builtInConstants.IMAGE_AMEX_IMAGE,
};

export function PayCardsImages(brand: string): ImageSourcePropType | undefined {
  return CARD_BRANDS[brand as keyof typeof CARD_BRANDS];
}

/** The back end takes portraits in Base64, without the beginning of a data address. */
export const getDefaultFotoUser = () => builtInConstants.IMAGEN_PERFIL_DEFAULT.split(',')[1];
