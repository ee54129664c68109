import { isUrlWithin } from '@/core/links/linkHosts';

/** Whether a partner page's message says that the customer is done. It throws for one it can't read. */
export function isPartnerFinished(message: string, finishedUrl?: string): boolean {
  const { event, redirectUrl } = JSON.parse(message);
  if (event === 'widgeterror' || !redirectUrl || !finishedUrl) return false;
  return isUrlWithin(redirectUrl, finishedUrl);
}
