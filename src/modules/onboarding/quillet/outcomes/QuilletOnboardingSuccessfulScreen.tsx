/*
 * Congratulates the customer on the new account and says what is still open: the money, the
 * transfer or the card's PIN. Store, route params and the funding poll together pick one entry of
 * a table, which holds string keys and, where something can be done now, the next screen. An entry
 * with a next step puts two buttons in the footer, one to do it and one to put it off. Since the
 * poll goes on while the page is shown, the ending can change in place.
 */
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
  // The route may be opened without params, and both flags are then undefined.
  const { hasPaidForTransfer, hasPin } = route.params ?? {};
  const hasSent = useAppSelector(selectHasCompletedGlobalTransfer);
  // Once the transfer is sent, the visit is treated like any other, so the page no longer asks for
  // it.
  const isForTransfer = useAppSelector(selectQuilletContext) === 'GLOBAL_TRANSFER' && !hasSent;
  const money = useDeskMoney();
  // Either flag is enough on its own, because the poll has often no answer yet on the first
  // render. A customer who comes from the transfer's loading page thus isn't told that the payment
  // is lacking.
  const isMoneyThere = money !== undefined || hasPaidForTransfer || hasPin;
  const goOn = useOnContinueFromApplicationApproved();
  // The empty list keeps the haptic to the arrival; a later change of the ending doesn't repeat
  // it.
  useEffect(() => triggerHaptic('notificationSuccess'), []);

  // The return type is needed for reading next below, since some entries of the table don't have
  // it.
  const getEnding = (): Ending => {
    // The order ranks what is lacking: money first, then the transfer, then the PIN. With money on
    // a card, no PIN and an unsent transfer, the customer is asked to finish the transfer, not to
    // choose a PIN.
    if (!isMoneyThere) return isForTransfer ? ENDINGS.transferNotPaid : ENDINGS.moneyNotThere;
    if (isForTransfer) return ENDINGS.transferNotSent;
    // When only a flag vouches for the money, its source is unknown here, and no PIN is asked for.
    return !hasPin && money?.funding_source === 'CARD' ? ENDINGS.cardLacksPin : ENDINGS.allSet;
  };
  const { title, subtitle, next } = getEnding();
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
        next && (
          <>
            <Button
              onPress={() => navigation.replace(next.screen)}
              analytics={['QuilletNextStep']}
              testID="quillet-next-step"
            >
              {templateTs1(next.button)}
            </Button>
            <Button
              variant="tertiary"
              onPress={goOn}
              analytics={['QuilletPutOff']}
              testID="quillet-put-off"
            >
              {templateTs1('quilletPutOffButton')}
            </Button>
          </>
        )
      }
    />
  );
}

type Ending = {
  /**
   * Title, subtitle and button are keys for templateTs1, not the text itself.
   */
  title: string;
  subtitle: string;
  /** What is still lacking, where the customer can do it now. */
  next?: {
    /**
     * Both screens take no params, which is why the button can open them by name alone. It
     * replaces this page, so going back doesn't lead to an ending that may be out of date.
     */
    screen: 'OnboardingSetRetailCardPinScreen' | 'QuilletGlobalTransferLoadingScreen';
    button: string;
  };
};

/**
 * Shared by the two endings without money, which differ only in the subtitle.
 */
const ACCOUNT_OPEN = 'quilletOnboardingPollingForCardFundStatusTitle';

/**
 * With satisfies each entry is checked against Ending while the table keeps its own keys, so a
 * misspelled ending doesn't compile.
 */
const ENDINGS = {
  moneyNotThere: { title: ACCOUNT_OPEN, subtitle: 'quilletMoneyNotThereSubtitle' },
  transferNotPaid: { title: ACCOUNT_OPEN, subtitle: 'quilletTransferNotPaidSubtitle' },
  transferNotSent: {
    title: 'quilletTransferPaidTitle',
    subtitle: 'quilletTransferNotSentSubtitle',
    next: {
      screen: 'QuilletGlobalTransferLoadingScreen',
      button: 'retailGlobalTransferExistingFinishTransferButton',
    },
  },
  cardLacksPin: {
    title: 'quilletCardLacksPinTitle',
    subtitle: 'quilletCardLacksPinSubtitle',
    next: {
      screen: 'OnboardingSetRetailCardPinScreen',
      button: 'quilletOnboardingSuccessCardFundedButton',
    },
  },
  allSet: {
    title: 'onboardingResetPasscodeCompleteTitle',
    subtitle: 'quilletOnboardingSuccessfulSubtitle',
  },
} satisfies Record<string, Ending>;
