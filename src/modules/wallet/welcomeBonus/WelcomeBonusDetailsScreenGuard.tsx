/*
 * Stands before the bonus page and renders it once the bonus is in the store and the customer may
 * see points. Until the campaigns request settles it waits behind a loader.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { useLoader } from '@/core/loader/useLoader';
import { landOn } from '@/core/navigation/landOn';
import { useAppSelector } from '@/core/store/hooks';
import { selectWalletWelcomeBonus, useUserCampaigns } from '@/domain/points/pointsApi';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import { WALLET_LANDING } from '@/domain/wallet/walletLanding';
import type { WalletRoutes } from '../routes';
import { WelcomeBonusDetailsScreen } from './WelcomeBonusDetailsScreen';

type Props = NativeStackScreenProps<WalletRoutes, 'WelcomeBonusDetails'>;

const CHECKOUT = { name: 'WalletEcom', params: { screen: 'WalletEcomScreen' } };

/** Finds the bonus that the page is about. Without one there is nothing to see here. */
export function WelcomeBonusDetailsScreenGuard({ navigation, route }: Props) {
  const canViewPoints = useCanUserViewPoints();
  const bonus = useAppSelector(selectWalletWelcomeBonus);
  const campaigns = useUserCampaigns();
  useLoader({ isLoading: campaigns.isLoading, variant: 'opaque' });
  // No bonus yet isn't the same as none: while the request runs this stays false. A 400 sets
  // isError and makes it true, as does a 200 without a bonus.
  const isMissing = !bonus && (!canViewPoints || campaigns.isSuccess || campaigns.isError);
  // An effect event reads the latest navigation and route without being a dependency, so the
  // effect runs for a change of isMissing, not for new props.
  const leave = useEffectEvent(() =>
    landOn(navigation, route.params.isEcom ? CHECKOUT : WALLET_LANDING),
  );
  useEffect(() => {
    if (isMissing) leave();
  }, [isMissing]);
  return canViewPoints && bonus ? (
    <WelcomeBonusDetailsScreen navigation={navigation} route={route} bonus={bonus} />
  ) : null;
}
