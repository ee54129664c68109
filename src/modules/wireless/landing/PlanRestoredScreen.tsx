import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation, WirelessRoutes } from '../routes';
import './cancelStrings';

interface Props {
  navigation: WirelessNavigation;
  route: { params?: WirelessRoutes['PlanRestored'] };
}

export function PlanRestoredScreen({ navigation, route: { params } }: Props) {
  const endDate =
    toDateFormatInLocalTimezone(params?.endDate ?? '', 'st_month_sn_day_ln_year') ||
    templateTs1('wirelessPlanRestoredEndDatePlaceholder');
  return (
    <LowContentInterstitialTemplate
      iconName="GenericCheckCircle"
      product="Wireless"
      title={templateTs1('wirelessPlanRestoredTitle')}
      subtitle={templateTs1('wirelessPlanRestoredSubtitle', { endDate })}
      primaryButtonLabel={templateTs1('wirelessPlanRestoredDoneButton')}
      primaryAnalyticsKey="WirelessPlanRestoredDoneButton"
      onContinue={() => navigation.popTo('WirelessLanding')}
      testID="PlanRestoredScreen"
    />
  );
}
