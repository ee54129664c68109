import { useNavigation } from '@react-navigation/native';
import { ConfirmDialog } from '@/core/dialogs/ConfirmDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ConfirmationModal } from '../parts/ConfirmationModal';
import type { useSaveAutopay } from './useSaveAutopay';
import './strings';

type Props = Pick<
  ReturnType<typeof useSaveAutopay>,
  'confirmation' | 'turnOffDialog' | 'turnOff' | 'failure'
>;

/** All that is said over the autopay screen. */
export function AutopayDialogs({ confirmation, turnOffDialog, turnOff, failure }: Props) {
  const navigation = useNavigation();
  return (
    <>
      <ConfirmationModal
        isVisible={confirmation.isVisible}
        icon="CashControlRecurring"
        title={confirmation.title}
        subtitle={confirmation.body}
        primaryButtonTitle={templateTs1('done')}
        primaryButtonOnPress={() => {
          confirmation.close();
          navigation.goBack();
        }}
        testID="credit-card-autopay-confirmation"
      />
      <ConfirmDialog
        visible={turnOffDialog.isVisible}
        icon="AccountSupport"
        product="CreditCard"
        title={turnOffDialog.title}
        body={turnOffDialog.body}
        confirmButtonText={templateTs1('creditCardAutopayOffButton')}
        onConfirmPress={() => {
          turnOff();
          turnOffDialog.close();
        }}
        confirmButtonAnalytics={['CreditCardAutopayOffDialogConfirm']}
        cancelButtonText={templateTs1('cancel')}
        onCancelPress={turnOffDialog.close}
        cancelButtonAnalytics={['CreditCardAutopayOffDialogCancel']}
        onCloseButton={turnOffDialog.close}
        closeButtonAnalytics={['CreditCardAutopayOffDialogClose']}
        testID="credit-card-autopay-off-dialog"
      />
      <ConfirmDialog
        visible={failure.isVisible}
        icon="GenericWarningTriangle"
        product="CreditCard"
        title={failure.headerText}
        body={failure.subheaderText}
        confirmButtonText={templateTs1('ok')}
        onConfirmPress={failure.close}
        confirmButtonAnalytics={['CreditCardAutopayErrorDialogOkButton']}
        onCloseButton={failure.close}
        testID="credit-card-autopay-failure"
      />
    </>
  );
}
