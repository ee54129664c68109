import { showPartnerPage } from '@/platform/partnerPage/showPartnerPage';
import { type Inquiry, type InquiryOutcome, NO_SERVICE } from './InquiryOutcome';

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
