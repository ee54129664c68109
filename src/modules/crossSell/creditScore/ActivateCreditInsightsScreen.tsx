import { templateTs1 } from '@/core/strings/templateTs1';
import { OfferPage } from '../offers/OfferPage';
import { useActivateCreditInsights } from './useActivateCreditInsights';
import './strings';

/** Gives customers their credit score with one press, by which they let us ask the bureau. */
export function ActivateCreditInsightsScreen() {
  const { terms, isLoadingTerms, activate } = useActivateCreditInsights();
  return (
    <OfferPage
      product="CreditScore"
      picture="creditScore"
      title={templateTs1('activateCreditInsightsTitle')}
      subtitle={templateTs1('activateCreditInsightsSubtitle')}
      benefits={[
        { icon: 'GenericCalendar', title: templateTs1('activateCreditInsightsMonthly') },
        { icon: 'GenericGraph', title: templateTs1('activateCreditInsightsFactors') },
        { icon: 'GenericShieldLock', title: templateTs1('activateCreditInsightsNoHarm') },
      ]}
      terms={terms ? [terms] : []}
      button={{
        label: templateTs1('activateCreditInsightsButton'),
        analytics: ['ActivateCreditInsightsButton'],
        onPress: activate,
        isBusy: isLoadingTerms,
      }}
      testID="activate-credit-insights"
    />
  );
}
