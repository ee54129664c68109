/*
 * Builds the list of benefit cards for the welcome page, with texts and test IDs derived from one
 * short benefit name.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import type { AnimatedInterstitialCardData } from 'vantu-ui/templates/interstitials/AnimatedInterstitialCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import './strings';

/** What the wallet brings. Points are promised only to those who get to see them. */
export function useWalletFTUXCards(): AnimatedInterstitialCardData[] {
  const canViewPoints = useCanUserViewPoints();
  // The order here is the order of the list. With points it is Pay, Points, Cards; without them
  // the empty array spreads to nothing and leaves Pay, Cards.
  return [
    card('Pay', 'GenericScanQr'),
    ...(canViewPoints ? [card('Points', 'CashControlPointsFire')] : []),
    card('Cards', 'CardCard'),
  ];
}

/**
 * 'Pay' becomes the keys walletFTUXCardPayTitle and walletFTUXCardPayDescription, and the test ID
 * wallet-ftux-card-pay.
 */
const card = (
  benefit: 'Pay' | 'Points' | 'Cards',
  icon: IconName,
): AnimatedInterstitialCardData => ({
  type: 'icon',
  title: templateTs1(`walletFTUXCard${benefit}Title`),
  description: templateTs1(`walletFTUXCard${benefit}Description`),
  icon: <VANTUIcon name={icon} size="huge" product="Wallet" />,
  testID: `wallet-ftux-card-${benefit.toLowerCase()}`,
});
