import type { Inquiry, InquiryOutcome } from './InquiryOutcome';

/** The page with which the stand-in back end plays the firm that checks identities. */
export function standInPageUrl(address: string, inquiry: Inquiry, returnTo?: string): string {
  // The part after the # stays out of the records of servers.
  const secret = new URLSearchParams({
    'session-token': inquiry.sessionToken,
    ...(returnTo && { 'return-to': returnTo }),
  });
  return `${address}/inquiries/${encodeURIComponent(inquiry.inquiryId)}#${secret}`;
}

/** The page tells its outcome as JSON, to the page around it or in the address it goes back to. */
export const readOutcome = (text: string | null): InquiryOutcome =>
  text ? JSON.parse(text) : { type: 'cancelled' };
