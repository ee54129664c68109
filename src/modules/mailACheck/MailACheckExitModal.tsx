import { useNavigation } from '@react-navigation/native';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { clearMailACheck } from '@/domain/banking/bankingSlice';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import './strings';

/** Asks before the customer leaves a check that isn't sent yet, as far as anybody knows. */
export function MailACheckExitModal() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const inDoubt = usePaymentInDoubt({ to: 'mail' });
  const leave = () => {
    dispatch(clearMailACheck());
    navigation.getParent()?.goBack();
  };
  return (
    <SpeedBumpModal
      isVisible
      product="Cash"
      header={templateTs1('mailACheckExitTitle')}
      subheader={inDoubt ?? templateTs1('mailACheckExitDescription')}
      primaryButton={templateTs1('mailACheckExitConfirm')}
      primaryButtonAnalytics={['ConfirmMailACheckExitButton']}
      onPrimaryPress={leave}
      secondaryButton={templateTs1('mailACheckExitCancel')}
      secondaryButtonAnalytics={['CancelMailACheckExitButton']}
      onSecondaryPress={navigation.goBack}
      testID="mail-a-check-exit"
    />
  );
}
