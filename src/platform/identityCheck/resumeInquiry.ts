import { NativeModules } from 'react-native';
import { type Inquiry, type InquiryOutcome, playInquiry } from './inquiry';

type IdentityCheckModule = {
  resumeInquiry(inquiryId: string, sessionToken: string): Promise<InquiryOutcome>;
};

/** On a phone the check is part of the app. */
export const canResumeInquiry = (_standInAddress?: string) => true;

/** Opens the screens of the firm that checks identities; only some builds have its software. */
export async function resumeInquiry(
  inquiry: Inquiry,
  standInAddress?: string,
  _signal?: AbortSignal,
): Promise<InquiryOutcome> {
  const module: IdentityCheckModule | undefined = NativeModules.IdentityCheck;
  return module
    ? module.resumeInquiry(inquiry.inquiryId, inquiry.sessionToken)
    : playInquiry(inquiry, standInAddress);
}
