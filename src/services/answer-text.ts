/**
 * The text of a service's answer. A web page under a good status comes from a server on the way, such as
 * a notice of maintenance: it counts as no answer.
 */
export async function answerText(response: Response): Promise<string> {
  const text = await response.text();
  if (response.ok && text.trimStart().startsWith('<')) {
    throw new Error('Llegó una página web en lugar de la respuesta');
  }
  return text;
}
