import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { KeypadScreen, useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { dollarsToPennies, penniesToDollars } from '@/core/format/currency';
import { screenOptions } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainAdvanceAmount, toShortCurrency } from '@/domain/crewline/advanceTexts';
import { useAdvanceEligibilityQuery, useFennixDataQuery } from '@/domain/crewline/crewlineApi';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { remainingText } from '../remainingText';
import { FennixDestinationSheet } from './FennixDestinationSheet';
import '../strings';

/** How much of the pay the customer wants now, and where it goes. */
export function AmountScreen() {
  const navigation = useNavigation();
  const keypad = useKeypadAmount();
  const { data: eligibility, isError } = useAdvanceEligibilityQuery();
  const offer = useFennixDataQuery();
  const { actionSheetRef, openSheet } = useSheet();
  const limits = eligibility && {
    ...eligibility,
    advanceMinimum: penniesToDollars(eligibility.advanceMinimum),
    advanceMaximum: penniesToDollars(eligibility.advanceMaximum),
  };
  const answer = limits && explainAdvanceAmount(keypad.amount, limits);
  const inDoubt = usePaymentInDoubt({ to: 'account from pay', isBusy: false });
  const subtitle = eligibility && remainingText(eligibility);
  useLayoutEffect(() => navigation.setOptions(screenOptions({ subtitle })), [navigation, subtitle]);
  return (
    <KeypadScreen
      amount={keypad}
      amountLabel={
        limits
          ? templateTs1('amountAvailableForFennix', {
              amount: toShortCurrency(limits.advanceMaximum),
            })
          : ' '
      }
      refusal={
        limits && limits.advanceMaximum > 0 && keypad.amount > limits.advanceMaximum
          ? templateTs1('fennixAmountLimitReached')
          : answer?.refusal
      }
      hint={inDoubt ?? answer?.hint}
      pocket={null}
      canContinue={answer?.isAllowed === true && offer.data !== undefined}
      onContinue={openSheet}
      continueAnalyticsName="CrewlineFennixContinueButton"
      hasFailed={(isError && !eligibility) || (offer.isError && !offer.data)}
      failedTitle={templateTs1('crewlineLoadFailedTitle')}
      product="Brand"
      testID="crewline-amount"
    >
      <FennixDestinationSheet
        actionSheetRef={actionSheetRef}
        onSelect={(paymentMethod) =>
          navigation.navigate('Crewline', {
            screen: 'FennixConfirmation',
            params: { amount: dollarsToPennies(keypad.amount), paymentMethod },
          })
        }
      />
    </KeypadScreen>
  );
}
