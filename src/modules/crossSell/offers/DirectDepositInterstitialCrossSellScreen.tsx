import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { DirectDepositInterstitial } from '@/components/onboarding/banking/DirectDepositInterstitial';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import type { CrossSellRoutes } from '../routes';
import { useFreeTurnOnLeaving } from './useFreeTurnOnLeaving';

type Props = NativeStackScreenProps<CrossSellRoutes, 'DirectDepositInterstitialCrossSell'>;

export function DirectDepositInterstitialCrossSellScreen({ navigation, route }: Props) {
  useFreeTurnOnLeaving({ screen: 'Balance', module: 'cross-sell-interstitial' });
  return (
    <DirectDepositInterstitial
      goHomeTab={route.params?.vantuCashPlusGrovaneXSell ? 'Discover' : undefined}
      onDone={() => landOn(navigation, HOME_LANDING)}
    />
  );
}
