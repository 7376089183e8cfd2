import { formatBold } from '@/shell/rich-text';

/** Plans often bring the word in their own names: "Plan plan oro" is "Plan oro". */
export const getFullContent = (text: string) =>
  text ? formatBold(text.replace(/\b(plan)\s+plan\b/gi, '$1')) : '';
