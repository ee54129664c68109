import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useShowCardActivatedToast } from '@/components/creditCard/useShowCardActivatedToast';
import { QuestionPage } from '@/components/QuestionPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { leaveScreen } from '@/core/header/leaveScreen';
import { useLoader } from '@/core/loader/useLoader';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardAccount } from '@/domain/creditCard/endpoints';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCardSwitcherFeatureEnabled } from '@/domain/creditCard/useCreditCardSwitcherFeatureEnabled';
import { ConfirmationModal } from '../parts/ConfirmationModal';
import { useActivateCard } from './useActivateCard';
import './strings';

interface Props {
  title: string;
  subtitle: string;
  /** Says where the right code stands. */
  refusedText: string;
  /** The code is whole. */
  canSubmit: boolean;
  submit: (cardId: string) => Promise<unknown>;
  /** Where the code is typed. */
  children: ReactNode;
  testID: string;
}

/** Has the customer prove by a code that the new card is in their hands. */
export function ActivateCardPage(props: Props) {
  const { title, subtitle, refusedText, canSubmit, submit, children, testID } = props;
  const navigation = useNavigation();
  const leave = useCallback(() => leaveScreen(navigation, 'go-back'), [navigation]);
  const { activate, isActivating, isLoading, success } = useActivateCard({
    canSubmit,
    submit,
    refusedText,
    leave,
  });
  const { account } = useCreditCardAccount();
  const finish = useFinish(leave);
  useLoader({ isLoading, variant: 'opaque' });
  useLoader({ isLoading: isActivating, variant: 'transparent' });
  return (
    <QuestionPage
      title={title}
      subtitle={subtitle}
      footer={
        <Button
          color="productCreditCard"
          disabled={!canSubmit}
          loading={isActivating}
          onPress={activate}
          analytics={['CreditCardActivateCardButton']}
          testID={`${testID}-button`}
        >
          {templateTs1('continue')}
        </Button>
      }
      testID={testID}
    >
      {children}
      <ConfirmationModal
        isVisible={success.isVisible}
        icon="CreditBuilderPopper"
        title={templateTs1('creditCardActivateViaCvcSuccessTitle')}
        subtitle={account ? describeLimit(account) : ''}
        primaryButtonTitle={templateTs1('done')}
        primaryButtonOnPress={() => {
          success.close();
          finish();
        }}
        testID={`${testID}-success`}
      />
    </QuestionPage>
  );
}

/** A new account may lend less at first than was approved. */
function describeLimit({ credit_limit, approved_credit_limit = credit_limit }: CreditCardAccount) {
  if (approved_credit_limit === undefined) return '';
  const creditLimit = toCurrencyFormat(approved_credit_limit, false);
  return credit_limit !== undefined && credit_limit < approved_credit_limit
    ? templateTs1('creditCardActivateViaCvcSuccessSubtitleTempLine', {
        tempLine: toCurrencyFormat(credit_limit, false),
        creditLimit,
      })
    : templateTs1('creditCardActivateViaCvcSuccessSubtitle', { creditLimit });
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
