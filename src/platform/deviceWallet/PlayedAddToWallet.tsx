import { useEffect, useEffectEvent } from 'react';
import { showPartnerPage } from '@/platform/partnerPage/showPartnerPage';
import type { AddToWalletViewProps } from './cardWallet';

/** Lets the stand-in play the wallet's own screens, once. */
export function PlayedAddToWallet(props: AddToWalletViewProps) {
  const play = useEffectEvent(async () => {
    const { standInAddress, cardDetails, onComplete } = props;
    if (!standInAddress) return onComplete({ error: 'This build has no wallet' });
    const text = await showPartnerPage({
      title: 'Add to your phone’s wallet',
      url: `${standInAddress}/add-card`,
      secrets: { 'card-id': cardDetails.cardId, 'last-four': cardDetails.lastFour },
    });
    onComplete(text ? JSON.parse(text) : { error: 'Cancelled' });
  });
  useEffect(() => void play(), []);
  return null;
}
