/**
 * What a service answers. A web page comes from somebody on the way, such as a notice of
 * maintenance: nobody has answered then, whatever its status says.
 */
export async function answerText(response: Response): Promise<string> {
  const text = await response.text();
  if (response.ok && text.trimStart().startsWith('<')) {
    throw new Error('Llegó una página web en lugar de la respuesta');
  }
  return text;
}
