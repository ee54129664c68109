import { showPartnerPage } from '@/platform/partnerPage/showPartnerPage';

/** An identity check that the back end has prepared with the firm that carries it out. */
export type Inquiry = {
  inquiryId: string;
  /** Lets this device take part in it. */
  sessionToken: string;
};

/** How the customer came back from the check. */
export type InquiryOutcome =
  | { type: 'complete'; status: string }
  | { type: 'cancelled'; sessionToken?: string }
  | { type: 'error'; message?: string; code?: string };

const NO_SERVICE: InquiryOutcome = {
  type: 'error',
  message: 'This build has no identity-check service',
};

/** Lets the stand-in at the address given play the firm that checks identities, if there is one. */
export async function playInquiry(
  { inquiryId, sessionToken }: Inquiry,
  standInAddress?: string,
): Promise<InquiryOutcome> {
  if (!standInAddress) return NO_SERVICE;
  const outcome = await showPartnerPage({
    title: 'Identity check',
    url: `${standInAddress}/inquiries/${encodeURIComponent(inquiryId)}`,
    secrets: { 'session-token': sessionToken },
  });
  return outcome ? JSON.parse(outcome) : { type: 'cancelled' };
}
