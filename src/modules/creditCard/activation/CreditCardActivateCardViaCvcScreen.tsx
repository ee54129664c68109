import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useShowCardActivatedToast } from '@/components/creditCard/useShowCardActivatedToast';
import { QuestionPage } from '@/components/QuestionPage';
import { VGSTokensCvcTextField } from '@/core/cardData/vgsTextFields';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { leaveScreen } from '@/core/header/leaveScreen';
import { useLoader } from '@/core/loader/useLoader';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCardSwitcherFeatureEnabled } from '@/domain/creditCard/useCreditCardSwitcherFeatureEnabled';
import type { CardFieldState } from '@/platform/cardVault/cardVaultTypes';
import { isAndroid } from '@/platform/os';
import { ConfirmationModal } from '../parts/ConfirmationModal';
import { useActivateCard } from './useActivateCard';
import './strings';

const TEST_ID = 'credit-card-activate-via-cvc';
const UNEDITED: CardFieldState = { isValid: false, isFieldUnedited: true };

/** Has the customer prove by its code that the new card is in their hands. */
export function CreditCardActivateCardViaCvcScreen() {
  const navigation = useNavigation();
  const [cvc, setCvc] = useState(UNEDITED);
  const leave = useCallback(() => leaveScreen(navigation, 'go-back'), [navigation]);
  const { activate, isActivating, isLoading, success } = useActivateCard(cvc.isValid, leave);
  const { approvedCreditLimit } = useCreditCardAccount();
  const finish = useFinish(leave);
  useLoader({ isLoading, variant: 'opaque' });
  useLoader({ isLoading: isActivating, variant: 'transparent' });
  return (
    <QuestionPage
      title={templateTs1('creditCardActivateTitle')}
      subtitle={templateTs1('creditCardActivateSubtitle')}
      footer={
        <Button
          color="productCreditCard"
          disabled={!cvc.isValid}
          loading={isActivating}
          onPress={activate}
          analytics={['CreditCardActivateCardButton']}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1('continue')}
        </Button>
      }
      testID={TEST_ID}
    >
      <VGSTokensCvcTextField
        label={templateTs1('cardCVC')}
        onStateChange={setCvc}
        autoFocusWithDelay
        style={{ height: isAndroid() ? 56 : 60 }}
        testID={`${TEST_ID}-field`}
      />
      <ConfirmationModal
        isVisible={success.isVisible}
        icon="CreditBuilderPopper"
        title={templateTs1('creditCardActivateViaCvcSuccessTitle')}
        subtitle={
          approvedCreditLimit === undefined
            ? ''
            : templateTs1('creditCardActivateViaCvcSuccessSubtitle', {
                creditLimit: safeToCurrencyFormat({
                  value: approvedCreditLimit,
                  includeCents: false,
                }),
              })
        }
        primaryButtonTitle={templateTs1('done')}
        primaryButtonOnPress={() => {
          success.close();
          finish();
        }}
        testID={`${TEST_ID}-success`}
      />
    </QuestionPage>
  );
}

/** Goes on to have subscriptions charge the new card, where that is offered. */
function useFinish(leave: () => void) {
  const showActivated = useShowCardActivatedToast();
  const canSwitch = useCreditCardSwitcherFeatureEnabled();
  const openSwitcher = useOpenRoute('CardSwitcher', {
    screen: 'CardSwitcherInterstitial',
    params: { isCardActivationFlow: true, entryPoint: 'credit_card' },
  });
  return () => {
    if (canSwitch && openSwitcher) {
      openSwitcher();
      return;
    }
    leave();
    showActivated();
  };
}
