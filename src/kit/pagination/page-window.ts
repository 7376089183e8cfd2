/** The pages that a selector offers, in order; a gap stands before the first of the last pages. */
export function pageWindow(count: number, page: number, siblings: number, boundary: number) {
  const firstOfLast = count - boundary + 1;
  const entries: (number | 'gap')[] = [];
  for (let candidate = 1; candidate <= count; candidate++) {
    const isAhead = candidate >= page && candidate <= page + siblings + 1;
    const isInTail = page >= count - 1 && candidate >= count - siblings - 1;
    const isLast = page < count - 3 && candidate >= firstOfLast;
    if (isAhead || isInTail) entries.push(candidate);
    else if (isLast)
      entries.push(...(candidate === firstOfLast ? ['gap' as const] : []), candidate);
  }
  return entries;
}
