import type { ImageSourcePropType } from 'react-native';

/** The portrait of a person who has none. */
const silhouette =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAGQAAABkBAMAAACCzIhnAAAAGFBMVEXo7PHb4ObO1NvAx9Czu8WlrrqYoq+KlaOqSh3uAAABRUlEQVR42u2WOWvDQBCFrciKWxHjpE0Ko1YGB7cGQ9I6SeHWAWO1vqT5+4GQQ1rv8eYVBsO+/mN2rjfb60VFRUVdWMMXkc1EQ4zlW+84MZIfvaFEKn8qQeT1HzlhRF9amkPIrI0cESKRjnIAybrIEkCKLnIAkFUXqdWpIMmkJlLquoJ15tZE1kFkYCK760WI9IkiE60kBoYYS2b4iRUjFpmwC8aUCOtjDJawceZYMCcpSqu76VZku3iCgeT5t/sfOUbctFa5foSIqj38DcAkpl3kup2E9jKTMwUMI6nOkcb/tHux6FMbJBDGGsQfZmVHasVtCbtZ4ULcXl65kEb9LvfLHtzIPuzFpk7glQyfmb4PmWOfhPCHofAhB232rvwrH9KoC2YvWepHSm2N7VXO/MhS2xZ7Ywhk4Ed214RcpmJEK+GB+QKK35QASC3GDQAAAABJRU5ErkJggg==';

export const pictures = {
  IMAGEN_PERFIL_DEFAULT: silhouette,
  IMAGE_VISA_IMAGE: require('@/assets/images/pagos/tc-visa.png') as ImageSourcePropType,
  IMAGE_MASTERCARD_IMAGE: require('@/assets/images/pagos/tc-master.png') as ImageSourcePropType,
  IMAGE_AMEX_IMAGE: require('@/assets/images/pagos/tc-amex.png') as ImageSourcePropType,
  IMAGE_DINERS_CLUB_IMAGE: require('@/assets/images/pagos/tc-dinner.png') as ImageSourcePropType,
  IMAGE_VIREYA: require('@/assets/images/vireya.png') as ImageSourcePropType,
  NEW_IMAGE_METHOD_PAY: require('@/assets/images/newPayMethod.png') as ImageSourcePropType,
};
