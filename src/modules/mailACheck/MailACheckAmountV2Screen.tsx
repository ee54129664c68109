import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { KeypadScreen, useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { clearMailACheck, updateMailACheckAmount } from '@/domain/banking/bankingSlice';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { getTransferRulesTextError } from '@/domain/transfers/texts/resultTexts';
import type { MailACheckRoutes } from './routes';
import { useCheckSource } from './useCheckSource';
import './strings';

type Props = StaticScreenProps<MailACheckRoutes['MailACheckAmountV2']>;

/** Where a mailed check begins: with its amount. */
export function MailACheckAmountV2Screen({ route }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<MailACheckRoutes>>();
  const { isEdit = false } = route.params ?? {};
  const dispatch = useAppDispatch();
  const keypad = useKeypadAmount();
  const { pocket, rules, hasFailed } = useCheckSource(keypad.amount);
  const inDoubt = usePaymentInDoubt({ to: 'mail', isBusy: false });

  useEffect(() => {
    // What was left of an earlier check must not end up on this one.
    if (!isEdit) dispatch(clearMailACheck());
  }, [dispatch, isEdit]);

  const goOn = () => {
    dispatch(updateMailACheckAmount(keypad.amount));
    if (isEdit) navigation.navigate('MailACheckReview', undefined, { pop: true });
    else navigation.navigate('MailACheckName');
  };
  return (
    <KeypadScreen
      amount={keypad}
      amountLabel={templateTs1('mailACheckAmountLabel')}
      refusal={rules.allow ? undefined : getTransferRulesTextError(rules.errorType, rules.reason)}
      hint={inDoubt}
      pocket={<SourceSelector direction="from" account={pocket} testID="mail-a-check-pocket" />}
      canContinue={rules.allow}
      onContinue={goOn}
      continueAnalyticsName="MailACheckAmountContinueButton"
      hasFailed={hasFailed}
      product="Cash"
      testID="mail-a-check"
    >
      {null}
    </KeypadScreen>
  );
}
