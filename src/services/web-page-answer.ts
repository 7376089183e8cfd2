/**
 * A web page under a good status comes from a server on the way, such as a notice of maintenance: it
 * counts as no answer.
 */
export function refuseWebPage({ ok }: Response, text: string): void {
  if (ok && text.trimStart().startsWith('<')) {
    throw new Error('Llegó una página web en lugar de la respuesta');
  }
}
