import { showPartnerPage } from '@/platform/partnerPage/showPartnerPage';

/** What a phone's wallet gives once the customer has agreed to pay. It pays once, and is a secret. */
export type WalletPayment = { token: string };

/** Lets the stand-in at the address given play the wallet's sheet. Without one nothing is paid. */
export async function playWallet(
  request: { amount: string; label: string },
  standInAddress?: string,
): Promise<WalletPayment> {
  if (!standInAddress) throw new Error('This build has no wallet');
  const text = await showPartnerPage({
    title: 'Your phone’s wallet',
    url: `${standInAddress}/sheet`,
    secrets: request,
  });
  const { token, failure }: { token?: string; failure?: string } = JSON.parse(text ?? '{}');
  if (!token) throw new Error(failure ?? 'The wallet was closed');
  return { token };
}
