import type { ComponentType } from 'react';
import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { WirelessNavigation } from './routes';
import { MarketingInterstitialScreen } from './signUp/MarketingInterstitialScreen';

/** Links lead to a plan's pages, too: who has no plan is told of it there. */
export const forPlanHolders = <Props extends object>(Screen: ComponentType<Props>) =>
  function PlanGate(props: Props & { navigation: WirelessNavigation }) {
    const hasPlan = useAppSelector(selectWirelessEnrollmentId) !== undefined;
    return hasPlan ? (
      <Screen {...props} />
    ) : (
      <MarketingInterstitialScreen navigation={props.navigation} />
    );
  };
