/**
 * A copy of an answer in which one field is another. The names on the way to it are parted by points; a
 * number is a place in a list. Undefined takes the field away.
 */
export function withField<Answer>(answer: Answer, path: string, value: unknown): Answer {
  const copy = structuredClone(answer);
  const names = path.split('.');
  const last = names.pop() as string;
  // biome-ignore lint/suspicious/noExplicitAny: each answer has another shape
  const holder = names.reduce((part: any, name) => part[name], copy);
  if (value === undefined) delete holder[last];
  else holder[last] = value;
  return copy;
}
