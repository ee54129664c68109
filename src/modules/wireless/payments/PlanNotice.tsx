import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCheckingOffer } from '@/domain/crossSell/useCrossSellEntryPoint';
import type { WirelessSubscription } from '@/domain/wireless/endpoints';
import { canRestore, getPlanStage } from '@/domain/wireless/planStage';
import type { WirelessNavigation } from '../routes';
import { RestorePlanButton } from './RestorePlanButton';
import '../signUp/strings';
import './strings';

const TEST_ID = 'wireless-plan-notice';

interface PlanNoticeProps {
  subscription: WirelessSubscription;
  navigation: WirelessNavigation;
}

/** What keeps the plan from going on, and the way out of it. */
export function PlanNotice({ subscription, navigation }: PlanNoticeProps) {
  const addMoney = useOpenRoute('MoveMoney', { screen: 'AddMoney' });
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const offerChecking = useCheckingOffer({ trigger: 'TAMLO_DEFAULT' });
  if (subscription.canceled_at || subscription.ended_at) {
    return (
      <Card padding="m" testID={`${TEST_ID}-canceled`}>
        {canRestore(subscription) ? (
          <>
            <ListMessage
              title={templateTs1('wirelessPaymentsCanceledTitle')}
              text={templateTs1('wirelessPaymentsCanceledText')}
            />
            <RestorePlanButton subscription={subscription} navigation={navigation} />
          </>
        ) : (
          <ListMessage
            title={templateTs1('wirelessPaymentsCanceledTitle')}
            buttonText={
              subscription.ended_at ? templateTs1('wirelessPaymentsNewPlanButton') : undefined
            }
            buttonColor="productWireless"
            onPress={() => navigation.navigate('MarketingInterstitial')}
            testID={`${TEST_ID}-new-plan`}
          />
        )}
      </Card>
    );
  }
  if (getPlanStage(subscription) !== 'overdue') return null;
  const way = hasChecking
    ? { text: 'wirelessPaymentsOverdueText', button: 'addMoneyButton', go: addMoney }
    : {
        text: 'wirelessMarketingNeedsChecking',
        button: 'wirelessMarketingGetChecking',
        go: offerChecking,
      };
  return (
    <Card testID={`${TEST_ID}-overdue`}>
      <ListMessage
        title={templateTs1(
          subscription.status === 'restricted'
            ? 'wirelessPaymentsCutOffTitle'
            : 'wirelessPaymentsOverdueTitle',
        )}
        text={templateTs1(way.text)}
        buttonText={way.go && templateTs1(way.button)}
        buttonColor="productWireless"
        onPress={way.go}
        testID={`${TEST_ID}-overdue-message`}
      />
    </Card>
  );
}
