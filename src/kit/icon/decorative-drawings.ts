/*
 * Builds the table of drawings behind the decorative icon names. Most entries are solid Font
 * Awesome glyphs recoloured by one helper into a pale figure with a darker edge; the butterfly,
 * the lettering and the default avatar are paths written out here. Each glyph is imported from its
 * own module, so the bundle need not take in the whole icon package. Everything is computed once
 * at import, from constants that must therefore stand above the table.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faAddressBook } from '@fortawesome/free-solid-svg-icons/faAddressBook';
import { faAddressCard } from '@fortawesome/free-solid-svg-icons/faAddressCard';
import { faBookMedical } from '@fortawesome/free-solid-svg-icons/faBookMedical';
import { faCalendarDays } from '@fortawesome/free-solid-svg-icons/faCalendarDays';
import { faClipboardCheck } from '@fortawesome/free-solid-svg-icons/faClipboardCheck';
import { faCommentMedical } from '@fortawesome/free-solid-svg-icons/faCommentMedical';
import { faComments } from '@fortawesome/free-solid-svg-icons/faComments';
import { faCrutch } from '@fortawesome/free-solid-svg-icons/faCrutch';
import { faDesktop } from '@fortawesome/free-solid-svg-icons/faDesktop';
import { faFileCirclePlus } from '@fortawesome/free-solid-svg-icons/faFileCirclePlus';
import { faFilePen } from '@fortawesome/free-solid-svg-icons/faFilePen';
import { faFilePrescription } from '@fortawesome/free-solid-svg-icons/faFilePrescription';
import { faFileSignature } from '@fortawesome/free-solid-svg-icons/faFileSignature';
import { faFlaskVial } from '@fortawesome/free-solid-svg-icons/faFlaskVial';
import { faHandHoldingHeart } from '@fortawesome/free-solid-svg-icons/faHandHoldingHeart';
import { faHandHoldingMedical } from '@fortawesome/free-solid-svg-icons/faHandHoldingMedical';
import { faHouseUser } from '@fortawesome/free-solid-svg-icons/faHouseUser';
import { faIdBadge } from '@fortawesome/free-solid-svg-icons/faIdBadge';
import { faIdCard } from '@fortawesome/free-solid-svg-icons/faIdCard';
import { faLanguage } from '@fortawesome/free-solid-svg-icons/faLanguage';
import { faLaptopMedical } from '@fortawesome/free-solid-svg-icons/faLaptopMedical';
import { faMapLocationDot } from '@fortawesome/free-solid-svg-icons/faMapLocationDot';
import { faMobileScreenButton } from '@fortawesome/free-solid-svg-icons/faMobileScreenButton';
import { faNotesMedical } from '@fortawesome/free-solid-svg-icons/faNotesMedical';
import { faRightFromBracket } from '@fortawesome/free-solid-svg-icons/faRightFromBracket';
import { faRoute } from '@fortawesome/free-solid-svg-icons/faRoute';
import { faShieldHalved } from '@fortawesome/free-solid-svg-icons/faShieldHalved';
import { faTicket } from '@fortawesome/free-solid-svg-icons/faTicket';
import { faUserDoctor } from '@fortawesome/free-solid-svg-icons/faUserDoctor';
import { faUserGear } from '@fortawesome/free-solid-svg-icons/faUserGear';
import { faUserLock } from '@fortawesome/free-solid-svg-icons/faUserLock';
import { faUserPen } from '@fortawesome/free-solid-svg-icons/faUserPen';
import { faUserXmark } from '@fortawesome/free-solid-svg-icons/faUserXmark';
import { faWallet } from '@fortawesome/free-solid-svg-icons/faWallet';
import { faXRay } from '@fortawesome/free-solid-svg-icons/faXRay';
import { colors, roles } from '../theme/theme';
import { type Drawing, drawn, filled } from './drawing';
import type { DecorativeIcons } from './icon-names';

/**
 * Read from the theme module at import, so these drawings do not follow a theme supplied later
 * through context. It must be set before the table below, whose entries call pictogram while the
 * module loads.
 */
const BLUE = roles.action;
/**
 * Colours the lower wings of the butterfly and nothing else here.
 */
const GREEN = colors.tonalitys.supplementary[300];

/** A light figure with a dark edge. */
function pictogram(icon: IconDefinition): Drawing {
  // Splits the filled drawing into its shapes and the remaining fields, such as its width and
  // height, which pass through unchanged. Glyph proportions differ, so the size has to come from
  // each glyph and cannot be a constant.
  const { shapes, ...size } = filled(icon);
  // Only the first shape is kept, which is enough because a solid glyph is a single path. The new
  // values follow the spread, so they replace any colour the shape already had. A stroke straddles
  // its path, so a line of 20 reaches 10 units beyond the figure; the margin of 12 leaves room for
  // that, and a thicker line would need a larger margin.
  return { ...size, margin: 12, shapes: [{ ...shapes[0], line: 20, tint: 0.2, color: BLUE }] };
}

/**
 * Two closed outlines, right wing then left, in a box 512 wide. They mirror each other about x
 * 256: each x on one side is 512 minus its partner, as 276 and 236 or 486 and 26, so a change to
 * one wing needs the matching change to the other.
 */
const UPPER_WINGS =
  'M276 250C290 130 392 52 486 74 508 190 420 274 276 266zM236 250C222 130 120 52 26 74 4 190 92 274 236 266z';
/**
 * Mirrored in the same way, as 278 and 234 show. Its points start at y 282, below the lowest point
 * of the upper wings, so the two pairs do not overlap.
 */
const LOWER_WINGS =
  'M278 286C376 282 444 336 420 414 340 454 284 392 278 286zM234 286C136 282 68 336 92 414 172 454 228 392 234 286z';
/**
 * A narrow upright capsule: it runs from x 242 to 270 and from y 196 to 412, centred on 256. The
 * inner edges of the wings lie at 236 and 276 or further out, which leaves a gap of at least 6
 * units on either side.
 */
const BODY = 'M256 196c10 0 14 10 14 22v170c0 14-6 24-14 24s-14-10-14-24V218c0-12 4-22 14-22z';

/**
 * Three separate shapes, so that the wings can differ in colour. The one-colour logo joins the
 * same strings into one path instead; that works without separators because each string starts
 * with an absolute M and ends by closing its outline.
 */
const butterfly: Drawing = {
  width: 512,
  height: 512,
  shapes: [
    { path: UPPER_WINGS, color: BLUE },
    { path: LOWER_WINGS, color: GREEN },
    { path: BODY, color: BLUE },
  ],
};

/** The name in the letters of the application. */
const NAME =
  'M24 0V-224H100Q123 -224 140 -217Q158 -210 167 -196Q177 -181 177 -160Q177 -147 170 -136Q164 -125 152 -117Q168 -109 176 -96Q185 -83 185 -64Q185 -44 175 -29Q166 -15 149 -7Q133 0 110 0ZM67 -39H106Q122 -39 131 -47Q140 -54 140 -68Q140 -81 130 -89Q120 -97 103 -97H67ZM67 -133H101Q116 -133 124 -140Q132 -148 132 -161Q132 -174 123 -182Q114 -189 98 -189H67ZM214 0V-160H256V-131Q266 -146 281 -153Q297 -161 313 -161V-120Q298 -120 285 -116Q272 -113 264 -105Q256 -97 256 -84V0ZM338 0V-160H380V0ZM359 -186Q349 -186 342 -193Q335 -200 335 -210Q335 -220 342 -227Q349 -235 359 -235Q369 -235 376 -227Q383 -220 383 -210Q383 -200 376 -193Q369 -186 359 -186ZM419 0V-160H459L461 -139Q468 -151 480 -158Q491 -164 505 -164Q525 -164 538 -156Q551 -147 557 -130Q564 -146 577 -155Q590 -164 607 -164Q635 -164 650 -146Q665 -128 665 -92V0H622V-82Q622 -98 619 -107Q615 -116 609 -120Q603 -124 595 -124Q580 -124 571 -114Q563 -104 563 -84V0H521V-82Q521 -98 517 -107Q514 -116 508 -120Q501 -124 493 -124Q478 -124 470 -114Q461 -104 461 -84V0ZM773 4Q749 4 730 -7Q711 -18 700 -36Q690 -55 690 -80Q690 -105 700 -124Q711 -142 730 -153Q748 -164 773 -164Q797 -164 816 -153Q835 -142 846 -124Q856 -105 856 -80Q856 -55 846 -36Q835 -18 816 -7Q798 4 773 4ZM773 -35Q785 -35 794 -41Q803 -47 808 -57Q813 -67 813 -80Q813 -93 808 -103Q803 -113 794 -119Q785 -125 773 -125Q761 -125 752 -119Q743 -113 738 -103Q733 -93 733 -80Q733 -67 738 -57Q743 -47 752 -41Q762 -35 773 -35ZM884 0V-160H926V-131Q936 -146 952 -153Q967 -161 983 -161V-120Q968 -120 955 -116Q942 -113 934 -105Q926 -97 926 -84V0ZM1057 4Q1028 4 1013 -9Q997 -22 997 -45Q997 -71 1014 -84Q1031 -97 1062 -97H1100Q1098 -111 1091 -119Q1084 -127 1070 -127Q1060 -127 1052 -123Q1044 -118 1038 -109L1001 -122Q1005 -132 1014 -142Q1022 -151 1036 -158Q1050 -164 1070 -164Q1095 -164 1111 -155Q1127 -145 1135 -128Q1143 -112 1142 -89L1141 0H1102L1101 -19Q1095 -8 1084 -2Q1073 4 1057 4ZM1064 -31Q1075 -31 1083 -36Q1091 -41 1096 -49Q1101 -56 1101 -65V-65H1077Q1056 -65 1048 -60Q1040 -55 1040 -46Q1040 -39 1046 -35Q1053 -31 1064 -31Z';

/**
 * The Record type makes a missing decorative name a type error. In LogoMariposaFull the scale acts
 * before the translation: the wing corner at (486, 74) lands at 0.9 × 486 − 10 = 427.4 and 0.9 ×
 * 74 − 40 = 26.6. The letters stand on y 0, so their baseline lands at 330, and their right end at
 * 470 + 0.85 × 1142 = 1440.7, inside the width of 1500. The butterfly's shapes are copied, so the
 * shared drawing gains no transform. AvatarDefault lists its disc first, because later shapes are
 * painted over earlier ones.
 */
export const DecorativeIconDrawings: Record<DecorativeIcons, Drawing> = {
  Atencion: pictogram(faHandHoldingMedical),
  Autorizaciones: pictogram(faFileSignature),
  Calendarioagenda: pictogram(faCalendarDays),
  CerrarSesion: pictogram(faRightFromBracket),
  ChatMedicoAtencion: pictogram(faCommentMedical),
  Chatmedicoatencioninfo: pictogram(faComments),
  ConfigurarPerfil: pictogram(faUserGear),
  Cuidadovitalpersona: pictogram(faHandHoldingHeart),
  Diagnosticas: pictogram(faXRay),
  DirectorioDeOficinas: pictogram(faMapLocationDot),
  Eliminarcuenta: pictogram(faUserXmark),
  GuiaNavegacion: pictogram(faRoute),
  Home: pictogram(faHouseUser),
  Idiomas: pictogram(faLanguage),
  Infopersonalleft: pictogram(faAddressBook),
  Infopersonalright: pictogram(faIdBadge),
  Infopersonalscand: pictogram(faIdCard),
  Laboratorios: pictogram(faFlaskVial),
  LogoMariposa: butterfly,
  LogoMariposaUnicolor: drawn(512, 512, UPPER_WINGS + LOWER_WINGS + BODY),
  MisDatos: pictogram(faUserPen),
  MisPlanes: pictogram(faBookMedical),
  Movil: pictogram(faMobileScreenButton),
  OrdenesMedicas: pictogram(faFilePrescription),
  OrientacionEnSalud: pictogram(faUserDoctor),
  Pagos: pictogram(faWallet),
  Passwordencrypted: pictogram(faUserLock),
  PlanEditar: pictogram(faFilePen),
  PlanModificar: pictogram(faFileCirclePlus),
  Pc: pictogram(faDesktop),
  Teleconsulta: pictogram(faLaptopMedical),
  Telerehabilitacion: pictogram(faCrutch),
  TramitesYCertificados: pictogram(faClipboardCheck),
  Vales: pictogram(faTicket),
  LogoMariposaFull: {
    width: 1500,
    height: 420,
    shapes: [
      ...butterfly.shapes.map((shape) => ({
        ...shape,
        transform: 'translate(-10 -40) scale(0.9)',
      })),
      { path: NAME, color: BLUE, transform: 'translate(470 330) scale(0.85)' },
    ],
  },
  MiSalud: pictogram(faNotesMedical),
  InfoBasica: pictogram(faAddressCard),
  DispositivoSeguro: pictogram(faShieldHalved),
  AvatarDefault: {
    width: 512,
    height: 512,
    shapes: [
      {
        path: 'M256 0a256 256 0 1 0 0 512 256 256 0 1 0 0-512z',
        color: colors.otherColors.backgroundInfo,
      },
      {
        path: 'M256 112a88 88 0 1 0 0 176 88 88 0 1 0 0-176zM93 454C100 366 168 316 256 316s156 50 163 138a256 256 0 0 1-326 0z',
        color: BLUE,
      },
    ],
  },
};
