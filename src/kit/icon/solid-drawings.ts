/*
 * Builds the table of pictures for the solid family, once, when the module loads. The step
 * indicators set a digit at half scale in a ring; the other entries are Font Awesome paths taken
 * as they are. The table need not be complete for its family, because Icon turns to the regular
 * table for a name that is not here, and uses this one in the same way for regular.
 */
import { faAndroid } from '@fortawesome/free-brands-svg-icons/faAndroid';
import { faApple } from '@fortawesome/free-brands-svg-icons/faApple';
import { fa1 } from '@fortawesome/free-solid-svg-icons/fa1';
import { fa2 } from '@fortawesome/free-solid-svg-icons/fa2';
import { fa3 } from '@fortawesome/free-solid-svg-icons/fa3';
import { faAddressBook } from '@fortawesome/free-solid-svg-icons/faAddressBook';
import { faCalendar } from '@fortawesome/free-solid-svg-icons/faCalendar';
import { faCircleCheck } from '@fortawesome/free-solid-svg-icons/faCircleCheck';
import { faCircleExclamation } from '@fortawesome/free-solid-svg-icons/faCircleExclamation';
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { faCircleQuestion } from '@fortawesome/free-solid-svg-icons/faCircleQuestion';
import { faDiamondTurnRight } from '@fortawesome/free-solid-svg-icons/faDiamondTurnRight';
import { faFolderPlus } from '@fortawesome/free-solid-svg-icons/faFolderPlus';
import { faHeart } from '@fortawesome/free-solid-svg-icons/faHeart';
import { faHeartPulse } from '@fortawesome/free-solid-svg-icons/faHeartPulse';
import { faHouse } from '@fortawesome/free-solid-svg-icons/faHouse';
import { faSquareCheck } from '@fortawesome/free-solid-svg-icons/faSquareCheck';
import { faTag } from '@fortawesome/free-solid-svg-icons/faTag';
import { faThumbsUp } from '@fortawesome/free-solid-svg-icons/faThumbsUp';
import { faTicket } from '@fortawesome/free-solid-svg-icons/faTicket';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { type Drawing, filled, ringed } from './drawing';
import type { SolidIcons } from './icon-names';

/**
 * The type demands an entry for Question along with the names in SolidIcons. Spelling counts, as
 * the lookup is exact: SquareCheck here and Squarecheck in the regular table are separate names,
 * so either family can reach both and neither hides the other. Circlecheck is spelled alike in
 * both tables, so there the family decides which form shows.
 */
export const SolidIconDrawings: Record<SolidIcons | 'Question', Drawing> = {
  AddressBook: filled(faAddressBook),
  Android: filled(faAndroid),
  Apple: filled(faApple),
  Calendar: filled(faCalendar),
  Circlecheck: filled(faCircleCheck),
  Close: filled(faXmark),
  Circleinfo: filled(faCircleInfo),
  Circleexclamation: filled(faCircleExclamation),
  FolderPlus: filled(faFolderPlus),
  HeartPulse: filled(faHeartPulse),
  Home: filled(faHouse),
  Heart: filled(faHeart),
  Like: filled(faThumbsUp),
  Question: filled(faCircleQuestion),
  Rightdirection: filled(faDiamondTurnRight),
  SquareCheck: filled(faSquareCheck),
  Steperindicatorone: ringed(fa1),
  Steperindicatortwo: ringed(fa2),
  Steperindicatorthree: ringed(fa3),
  Tag: filled(faTag),
  Ticket: filled(faTicket),
};
