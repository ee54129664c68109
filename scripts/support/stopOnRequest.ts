/** Aborts when the person at the terminal, or the system, asks the command to end. */
export function stopOnRequest(): AbortController {
  const stop = new AbortController();
  process.once('SIGINT', () => stop.abort());
  process.once('SIGTERM', () => stop.abort());
  return stop;
}
