import { type PartnerPage, partnerPageUrl } from './PartnerPage';

/** Gives what the page reports at its end, or nothing when the customer closed it. */
export async function showPartnerPage(page: PartnerPage): Promise<string | null> {
  const [{ createURL }, { openAuthSessionAsync }] = await Promise.all([
    import('expo-linking'),
    import('expo-web-browser'),
  ]);
  const returnTo = createURL('partner-page-closed');
  const result = await openAuthSessionAsync(partnerPageUrl(page, returnTo), returnTo);
  return result.type === 'success' ? new URL(result.url).searchParams.get('outcome') : null;
}
