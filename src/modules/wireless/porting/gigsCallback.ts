/**
 * How the page on which a number is transferred has ended, read from an address that it is about to open:
 * nothing while it goes on.
 */
export function readCallbackStatus(address: string, callbackUrl: string): string | undefined {
  if (!address.startsWith(callbackUrl)) return undefined;
  const [, query = ''] = address.split('?');
  return new URLSearchParams(query).getAll('status').at(-1);
}
