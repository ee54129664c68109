import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import { Button } from 'vantu-ui/molecules/button/Button';
import { IconCircle } from 'vantu-ui/molecules/IconCircle';
import { ApplicationApprovedPageTemplate } from '@/components/onboarding/decisionPages/ApplicationApprovedPageTemplate';
import { selectQuilletContext } from '@/core/onboarding/onboardingSelectors';
import { Partner } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectHasCompletedGlobalTransfer } from '@/domain/globalTransfer/globalTransferSlice';
import type { OnboardingRoutes } from '../../routes';
import { useDeskMoney } from '../funding/useDeskMoney';
import { useOnContinueFromApplicationApproved } from './useOnContinueFromApplicationApproved';
import '../strings';

type Props = NativeStackScreenProps<OnboardingRoutes, 'QuilletOnboardingSuccessfulScreen'>;

/** The visit at the desk has led to an account. What the customer came with or for may still lack something. */
export function QuilletOnboardingSuccessfulScreen({ navigation, route }: Props) {
  const { hasPaidForTransfer, hasPin } = route.params ?? {};
  const hasSent = useAppSelector(selectHasCompletedGlobalTransfer);
  const isForTransfer = useAppSelector(selectQuilletContext) === 'GLOBAL_TRANSFER' && !hasSent;
  const money = useDeskMoney();
  const isMoneyThere = money !== undefined || hasPaidForTransfer || hasPin;
  const lacksPin = !isForTransfer && !hasPin && money?.funding_source === 'CARD';
  const goOn = useOnContinueFromApplicationApproved();
  useEffect(() => triggerHaptic('notificationSuccess'), []);

  const getTexts = () => {
    if (isForTransfer) {
      const title = isMoneyThere ? 'quilletTransferPaidTitle' : ACCOUNT_OPEN;
      return { title, subtitle: 'quilletTransferNotSentSubtitle' };
    }
    if (!isMoneyThere) return { title: ACCOUNT_OPEN, subtitle: 'quilletMoneyNotThereSubtitle' };
    return lacksPin
      ? { title: 'quilletCardLacksPinTitle', subtitle: 'quilletCardLacksPinSubtitle' }
      : {
          title: 'onboardingResetPasscodeCompleteTitle',
          subtitle: 'quilletOnboardingSuccessfulSubtitle',
        };
  };
  const { title, subtitle } = getTexts();
  return (
    <ApplicationApprovedPageTemplate
      partner={Partner.GROVANE_MONEY_SERVICES}
      title={
        <Text
          accessibilityRole="header"
          variant="title-l-bold-corvel"
          textAlign="center"
          marginTop="xl"
        >
          {templateTs1(title)}
        </Text>
      }
      subtitle={templateTs1(subtitle)}
      image={<IconCircle name="GenericCheckCircle" testID="quillet-successful-icon" />}
      continueText={templateTs1('quilletOnboardingSuccessfulContinueText')}
      onContinue={goOn}
      customFooter={
        lacksPin ? (
          <PinButtons
            onChoose={() => navigation.replace('OnboardingSetRetailCardPinScreen')}
            onPutOff={goOn}
          />
        ) : undefined
      }
    />
  );
}

const ACCOUNT_OPEN = 'quilletOnboardingPollingForCardFundStatusTitle';

const PinButtons = ({ onChoose, onPutOff }: { onChoose: () => void; onPutOff: () => void }) => (
  <>
    <Button onPress={onChoose} analytics={['QuilletChoosePin']} testID="quillet-choose-pin">
      {templateTs1('quilletOnboardingSuccessCardFundedButton')}
    </Button>
    <Button
      variant="tertiary"
      onPress={onPutOff}
      analytics={['QuilletPutOffPin']}
      testID="quillet-put-off-pin"
    >
      {templateTs1('quilletCardLacksPinLater')}
    </Button>
  </>
);
