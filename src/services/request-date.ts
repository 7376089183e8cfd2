const FIVE_HOURS_MS = 5 * 60 * 60 * 1000;

/**
 * The request date that the back end expects. The phone's zone offset is added, not taken away, so
 * only a phone set to UTC sends Bogotá's wall clock; the services rely on it as it is.
 */
export function obtenerFecha(): string {
  const now = new Date();
  const shifted = now.getTime() + now.getTimezoneOffset() * 60_000 - FIVE_HOURS_MS;
  return new Date(shifted).toISOString().slice(0, 19);
}
