import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type ReactNode, useEffect } from 'react';
import { KeypadScreen, useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { clearMailACheck, updateMailACheckAmount } from '@/domain/banking/bankingSlice';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import type { MailACheckRoutes } from './routes';
import { useCheckSource } from './useCheckSource';
import './strings';

type Source = ReturnType<typeof useCheckSource>;

interface Props {
  /** The check is filled in, and only its amount changes. */
  isEdit?: boolean;
  /** Below the amount. */
  renderAccounts: (source: Source) => ReactNode;
  hintOf?: (source: Source) => string | undefined;
}

/** Where a mailed check begins: with its amount. */
export function AmountStep({ isEdit = false, renderAccounts, hintOf }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<MailACheckRoutes>>();
  const dispatch = useAppDispatch();
  const keypad = useKeypadAmount();
  const source = useCheckSource(keypad.amount);
  const { isEnough, refusal, hasFailed } = source;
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
      refusal={refusal}
      payer={source.pocket}
      hint={inDoubt ?? hintOf?.(source)}
      pocket={renderAccounts(source)}
      canContinue={isEnough}
      onContinue={goOn}
      continueAnalyticsName="MailACheckAmountContinueButton"
      keypadAnalyticsName="MailACheckScreenKeypad"
      hasFailed={hasFailed}
      product="Cash"
      testID="mail-a-check"
    >
      {null}
    </KeypadScreen>
  );
}
