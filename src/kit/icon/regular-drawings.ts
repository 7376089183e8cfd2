/*
 * Builds the table of pictures for the regular family, once, when the module loads. Most entries
 * take a Font Awesome path as it is, stroke the edge of a solid one, or set a glyph at half scale
 * in a ring; others lay several pictures on one square or use paths written here, through the two
 * local helpers. Icon searches this table first for the regular family and second for the solid
 * one, so a name added here also shows up under solid unless that table has its own entry.
 */
import { faWhatsapp } from '@fortawesome/free-brands-svg-icons/faWhatsapp';
import { faAddressBook } from '@fortawesome/free-regular-svg-icons/faAddressBook';
import { faAddressCard } from '@fortawesome/free-regular-svg-icons/faAddressCard';
import { faAlarmClock } from '@fortawesome/free-regular-svg-icons/faAlarmClock';
import { faBuilding } from '@fortawesome/free-regular-svg-icons/faBuilding';
import { faCalendar } from '@fortawesome/free-regular-svg-icons/faCalendar';
import { faCamera } from '@fortawesome/free-regular-svg-icons/faCamera';
import { faCircle } from '@fortawesome/free-regular-svg-icons/faCircle';
import { faCircleCheck } from '@fortawesome/free-regular-svg-icons/faCircleCheck';
import { faCircleDot } from '@fortawesome/free-regular-svg-icons/faCircleDot';
import { faCircleXmark } from '@fortawesome/free-regular-svg-icons/faCircleXmark';
import { faClock } from '@fortawesome/free-regular-svg-icons/faClock';
import { faCreditCard } from '@fortawesome/free-regular-svg-icons/faCreditCard';
import { faEnvelope } from '@fortawesome/free-regular-svg-icons/faEnvelope';
import { faEye } from '@fortawesome/free-regular-svg-icons/faEye';
import { faEyeSlash } from '@fortawesome/free-regular-svg-icons/faEyeSlash';
import { faFaceDizzy } from '@fortawesome/free-regular-svg-icons/faFaceDizzy';
import { faFaceLaughBeam } from '@fortawesome/free-regular-svg-icons/faFaceLaughBeam';
import { faFaceMeh } from '@fortawesome/free-regular-svg-icons/faFaceMeh';
import { faFaceSadTear } from '@fortawesome/free-regular-svg-icons/faFaceSadTear';
import { faFaceSmile } from '@fortawesome/free-regular-svg-icons/faFaceSmile';
import { faFile } from '@fortawesome/free-regular-svg-icons/faFile';
import { faFilePdf } from '@fortawesome/free-regular-svg-icons/faFilePdf';
import { faHeart } from '@fortawesome/free-regular-svg-icons/faHeart';
import { faHouse } from '@fortawesome/free-regular-svg-icons/faHouse';
import { faLightbulb } from '@fortawesome/free-regular-svg-icons/faLightbulb';
import { faMap } from '@fortawesome/free-regular-svg-icons/faMap';
import { faPenToSquare } from '@fortawesome/free-regular-svg-icons/faPenToSquare';
import { faSquare } from '@fortawesome/free-regular-svg-icons/faSquare';
import { faSquareCheck } from '@fortawesome/free-regular-svg-icons/faSquareCheck';
import { faThumbsUp } from '@fortawesome/free-regular-svg-icons/faThumbsUp';
import { faTrashCan } from '@fortawesome/free-regular-svg-icons/faTrashCan';
import { faUser } from '@fortawesome/free-regular-svg-icons/faUser';
import { faAnglesLeft } from '@fortawesome/free-solid-svg-icons/faAnglesLeft';
import { faAnglesRight } from '@fortawesome/free-solid-svg-icons/faAnglesRight';
import { faArrowLeft } from '@fortawesome/free-solid-svg-icons/faArrowLeft';
import { faArrowRight } from '@fortawesome/free-solid-svg-icons/faArrowRight';
import { faArrowRightArrowLeft } from '@fortawesome/free-solid-svg-icons/faArrowRightArrowLeft';
import { faArrowsUpDownLeftRight } from '@fortawesome/free-solid-svg-icons/faArrowsUpDownLeftRight';
import { faAt } from '@fortawesome/free-solid-svg-icons/faAt';
import { faBackward } from '@fortawesome/free-solid-svg-icons/faBackward';
import { faBars } from '@fortawesome/free-solid-svg-icons/faBars';
import { faBarsStaggered } from '@fortawesome/free-solid-svg-icons/faBarsStaggered';
import { faCheck } from '@fortawesome/free-solid-svg-icons/faCheck';
import { faChevronLeft } from '@fortawesome/free-solid-svg-icons/faChevronLeft';
import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { faDiamondTurnRight } from '@fortawesome/free-solid-svg-icons/faDiamondTurnRight';
import { faDollarSign } from '@fortawesome/free-solid-svg-icons/faDollarSign';
import { faEllipsisVertical } from '@fortawesome/free-solid-svg-icons/faEllipsisVertical';
import { faExclamation } from '@fortawesome/free-solid-svg-icons/faExclamation';
import { faExpand } from '@fortawesome/free-solid-svg-icons/faExpand';
import { faFileImport } from '@fortawesome/free-solid-svg-icons/faFileImport';
import { faFilter } from '@fortawesome/free-solid-svg-icons/faFilter';
import { faFingerprint } from '@fortawesome/free-solid-svg-icons/faFingerprint';
import { faFolderPlus } from '@fortawesome/free-solid-svg-icons/faFolderPlus';
import { faHeartPulse } from '@fortawesome/free-solid-svg-icons/faHeartPulse';
import { faHospitalUser } from '@fortawesome/free-solid-svg-icons/faHospitalUser';
import { faHouseMedical } from '@fortawesome/free-solid-svg-icons/faHouseMedical';
import { faInfo } from '@fortawesome/free-solid-svg-icons/faInfo';
import { faLocationCrosshairs } from '@fortawesome/free-solid-svg-icons/faLocationCrosshairs';
import { faLocationDot } from '@fortawesome/free-solid-svg-icons/faLocationDot';
import { faLock } from '@fortawesome/free-solid-svg-icons/faLock';
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { faMinus } from '@fortawesome/free-solid-svg-icons/faMinus';
import { faMobileScreenButton } from '@fortawesome/free-solid-svg-icons/faMobileScreenButton';
import { faMoneyCheckDollar } from '@fortawesome/free-solid-svg-icons/faMoneyCheckDollar';
import { faPaperclip } from '@fortawesome/free-solid-svg-icons/faPaperclip';
import { faPen } from '@fortawesome/free-solid-svg-icons/faPen';
import { faPhone } from '@fortawesome/free-solid-svg-icons/faPhone';
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { faRepeat } from '@fortawesome/free-solid-svg-icons/faRepeat';
import { faRightLeft } from '@fortawesome/free-solid-svg-icons/faRightLeft';
import { faRotate } from '@fortawesome/free-solid-svg-icons/faRotate';
import { faStethoscope } from '@fortawesome/free-solid-svg-icons/faStethoscope';
import { faSuitcaseMedical } from '@fortawesome/free-solid-svg-icons/faSuitcaseMedical';
import { faTag } from '@fortawesome/free-solid-svg-icons/faTag';
import { faTags } from '@fortawesome/free-solid-svg-icons/faTags';
import { faTicket } from '@fortawesome/free-solid-svg-icons/faTicket';
import { faUser as faUserFilled } from '@fortawesome/free-solid-svg-icons/faUser';
import { faUserPlus } from '@fortawesome/free-solid-svg-icons/faUserPlus';
import { composed, type Drawing, drawn, filled, outlined, ringed } from './drawing';
import type { RegularIcons } from './icon-names';

/**
 * Two diagonals that cross in the middle, at 256 256. They are open lines without an inside, so
 * they show only when stroked. With a line of 48 and round caps the ink goes 24 past each end,
 * from 72 to 440, which leaves free space on all sides of the square of 512.
 */
const CROSS = 'M96 96l320 320M416 96L96 416';
/**
 * A shaft from y 40 down to 340, a head whose sides meet at 256 348, and a base line at y 464. The
 * shaft stops 8 short of the tip, which the thickness of the lines covers. With a line of 48 the
 * tip's ink ends at 348 + 24 = 372 and the base begins at 464 - 24 = 440, so a gap of 68 keeps the
 * two apart.
 */
const ARROW_TO_LINE = 'M256 40v300M128 220l128 128 128-128M64 464h384';
/**
 * A shaft from 330 182 up to the corner at 480 32, and a head with one arm to the left and one
 * down from that same corner. Half of the 48 line still fits there: 480 + 24 = 504 and 32 - 24 =
 * 8. It is placed at scale 1 around 256 256, so these numbers are also its final position in the
 * composed picture.
 */
const ARROW_OUT = 'M330 182L480 32M352 32h128v128';

/** Strokes alone, as wide as the lines of the free set. */
function strokes(path: string): Drawing {
  // There is no margin here, unlike in an outlined picture, so a path has to stay at least 24,
  // half of the line, away from the edges of the square; nearer than that, the view box cuts the
  // stroke. The line is measured in the picture's own units and therefore grows and shrinks with
  // the box it is drawn in.
  return { width: 512, height: 512, shapes: [{ path, line: 48 }] };
}

/** Fits low, wide boxes. */
function flatChevron(path: string): Drawing {
  // The size is matched to the two chevrons, which span 32 to 416 across and 32 to 224 down. Half
  // of the line is 32, so the ink fills the box exactly: 32 - 32 = 0 on the left and at the top,
  // 416 + 32 = 448 on the right, 224 + 32 = 256 at the bottom. A thicker line or a point further
  // out would be cut unless the width and height grow too.
  return { width: 448, height: 256, shapes: [{ path, line: 64 }] };
}

/**
 * Both parts share the middle of the square, and the later one is painted over the earlier. The
 * corner of each follows from its own size: a face 512 wide at scale 0.5 starts at 256 - 512 * 0.5
 * / 2 = 128 and ends at 384, inside the frame, while a frame 448 wide at scale 1 starts at 32.
 * Parts of different widths thus stay centred without further numbers.
 */
const FACE_ID = composed([filled(faExpand), 1, 256, 256], [filled(faFaceSmile), 0.5, 256, 256]);

/**
 * The compiler asks for an entry for each name in RegularIcons, and a test rejects two names with
 * equal pictures. CalendarDay adds a square of 96 to the calendar's path; the absolute M makes its
 * place independent of where that path ends, but the size 448 by 512 is written out and has to
 * match the calendar's. In composed entries lines are scaled too, so an outlined part at 0.85 has
 * a line of 40 * 0.85 = 34, and its margin is dropped.
 */
export const RegularIconDrawings: Record<RegularIcons, Drawing> = {
  AddressCard: filled(faAddressCard),
  Arrowback: filled(faArrowLeft),
  Arrowdowntoline: strokes(ARROW_TO_LINE),
  AlarmClock: filled(faAlarmClock),
  Anglesleft: filled(faAnglesLeft),
  Anglesright: filled(faAnglesRight),
  Atsign: filled(faAt),
  Arrowright: filled(faArrowRight),
  Arrowsupdownleftright: filled(faArrowsUpDownLeftRight),
  AddressBook: filled(faAddressBook),
  Backward: outlined(faBackward),
  Barssort: filled(faBarsStaggered),
  Building: filled(faBuilding),
  Calendar: filled(faCalendar),
  CalendarDay: drawn(448, 512, `${filled(faCalendar).shapes[0].path}M96 272h96v96h-96z`),
  Check: filled(faCheck),
  ChevronDown: flatChevron('M32 32l192 192L416 32'),
  Chevronleft: filled(faChevronLeft),
  Chevronright: filled(faChevronRight),
  ChevronUp: flatChevron('M32 224L224 32l192 192'),
  Circle: filled(faCircle),
  CircleDot: filled(faCircleDot),
  Circleminus: ringed(faMinus),
  Circleplus: ringed(faPlus),
  Circleinfo: ringed(faInfo),
  Clock: filled(faClock),
  Close: strokes(CROSS),
  Circleexclamation: ringed(faExclamation),
  Creditcard: filled(faCreditCard),
  Circlecheck: filled(faCircleCheck),
  Circlexmark: filled(faCircleXmark),
  Circlearrowright: ringed(faArrowRight),
  Camera: filled(faCamera),
  DiamondTurnRight: outlined(faDiamondTurnRight),
  Dollar: filled(faDollarSign),
  Ellipsisvertical: filled(faEllipsisVertical),
  Envelope: filled(faEnvelope),
  Eye: filled(faEye),
  EyeSlash: filled(faEyeSlash),
  Square: filled(faSquare),
  Filter: outlined(faFilter),
  Fileimport: outlined(faFileImport),
  FileUser: composed([filled(faFile), 1, 256, 256], [filled(faUserFilled), 0.4, 256, 336]),
  Faceid: FACE_ID,
  Fingerprint: filled(faFingerprint),
  // Despite their names, these also show with good news.
  Faceiddegraded: ringed(faFaceSmile),
  Fingerprintdegraded: ringed(faFingerprint),
  FolderPlus: outlined(faFolderPlus),
  FilePdf: filled(faFilePdf),
  Heart: filled(faHeart),
  Houseplus: outlined(faHouseMedical),
  HeartPulse: outlined(faHeartPulse),
  Home: filled(faHouse),
  HospitalUser: outlined(faHospitalUser),
  Lightbulb: filled(faLightbulb),
  Like: filled(faThumbsUp),
  Locationdot: outlined(faLocationDot),
  Lock: outlined(faLock),
  Locationcrosshairs: filled(faLocationCrosshairs),
  Map: filled(faMap),
  Menu: filled(faBars),
  Minus: filled(faMinus),
  Mobile: outlined(faMobileScreenButton),
  MoneyCheckDollarPen: composed(
    [outlined(faMoneyCheckDollar), 0.85, 220, 200],
    [filled(faPen), 0.42, 400, 400],
  ),
  Pen: outlined(faPen),
  PenToSquare: filled(faPenToSquare),
  Phone: outlined(faPhone),
  PhoneArrowUpRight: composed(
    [outlined(faPhone), 0.85, 238, 274],
    [strokes(ARROW_OUT), 1, 256, 256],
  ),
  Paperclip: filled(faPaperclip),
  Plus: filled(faPlus),
  Repeat: filled(faRepeat),
  RightLeft: outlined(faRightLeft),
  Rotate: outlined(faRotate),
  Search: filled(faMagnifyingGlass),
  Stethoscope: filled(faStethoscope),
  Squarecheck: filled(faSquareCheck),
  SuitcaseMedical: outlined(faSuitcaseMedical),
  Tag: outlined(faTag),
  Tags: outlined(faTags),
  Trash: filled(faTrashCan),
  Ticket: outlined(faTicket),
  User: filled(faUser),
  UserPlus: outlined(faUserPlus),
  Vector: filled(faArrowRightArrowLeft),
  Whatsapp: filled(faWhatsapp),
  FaceDizzy: filled(faFaceDizzy),
  FaceLaughBeam: filled(faFaceLaughBeam),
  FaceMeh: filled(faFaceMeh),
  FaceSadTear: filled(faFaceSadTear),
  FaceSmile: filled(faFaceSmile),
};
