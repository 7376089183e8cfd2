/*
 * Joins the sections of each group into the one list that the gallery draws; the order of the
 * spreads is the order on the page, text first and icons last.
 */
import { barSections } from './bars';
import { buttonSections } from './buttons';
import { choiceSections } from './choices';
import { iconSections } from './icons';
import { inputSections } from './inputs';
import { panelSections } from './panels';
import type { Section } from './section';
import { textSections } from './texts';

export const sections: Section[] = [
  ...textSections,
  ...buttonSections,
  ...barSections,
  ...panelSections,
  ...inputSections,
  ...choiceSections,
  ...iconSections,
];
