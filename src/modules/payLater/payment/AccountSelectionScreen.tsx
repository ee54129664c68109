import { useNavigation } from '@react-navigation/native';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { PaymentMethodList } from '../methods/PaymentMethodList';
import { usePaySheet } from './PaySheetContext';
import type { PaySheetNavigation } from './routes';

/** The cards and accounts to pay with, and the ways to add one. */
export function AccountSelectionScreen() {
  const navigation = useNavigation<PaySheetNavigation>();
  const { methods, paymentMethod, setPaymentMethod, loanId, parentNavigation, closePaySheet } =
    usePaySheet();
  return (
    <ActionSheetScrollLayout testID="pay-later-pay-sheet-account-selection">
      <PaymentMethodList
        methods={methods}
        selected={paymentMethod}
        onSelect={(method) => {
          setPaymentMethod(method);
          navigation.goBack();
        }}
        onAdd={(screen) => {
          parentNavigation.navigate('PayLater', {
            screen,
            params: { loanId, openedFromSheet: true },
          });
          closePaySheet();
        }}
      />
    </ActionSheetScrollLayout>
  );
}
