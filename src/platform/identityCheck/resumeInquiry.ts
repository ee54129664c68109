import { NativeModules } from 'react-native';
import { type Inquiry, type InquiryOutcome, NO_SERVICE } from './InquiryOutcome';
import { readOutcome, standInPageUrl } from './standInPage';

type IdentityCheckModule = {
  resumeInquiry(inquiryId: string, sessionToken: string): Promise<InquiryOutcome>;
};

/**
 * Opens the screens of the firm that checks identities. Builds without its software can only use
 * the stand-in at the address given, if there is one.
 */
export async function resumeInquiry(
  inquiry: Inquiry,
  standInAddress?: string,
): Promise<InquiryOutcome> {
  const module: IdentityCheckModule | undefined = NativeModules.IdentityCheck;
  if (module) return module.resumeInquiry(inquiry.inquiryId, inquiry.sessionToken);
  if (!standInAddress) return NO_SERVICE;

  const [{ createURL }, { openAuthSessionAsync }] = await Promise.all([
    import('expo-linking'),
    import('expo-web-browser'),
  ]);
  const returnTo = createURL('identity-checked');
  const result = await openAuthSessionAsync(
    standInPageUrl(standInAddress, inquiry, returnTo),
    returnTo,
  );
  return readOutcome(
    result.type === 'success' ? new URL(result.url).searchParams.get('outcome') : null,
  );
}
