import { useHeaderHeight } from '@react-navigation/elements';
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { setSelectedCreditBuilderPaymentMethodParams } from '../payment/creditBuilderRepaymentSlice';
import { useCreditBuilderRepaymentSheet } from '../payment/useCreditBuilderRepayment';
import type { CreditBuilderDetailRoutes } from '../routes';
import { AccountSelectionController } from './AccountSelectionController';
import './strings';

type Props = StaticScreenProps<CreditBuilderDetailRoutes['CreditBuilderAccountSelection']>;

/** All that can pay the credit builder; with what is chosen, the sheet opens again on the screen before. */
export function AccountSelectionScreen({ route: { params } }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { openCreditBuilderRepaymentSheet } = useCreditBuilderRepaymentSheet();
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} testID="credit-builder-account-selection">
      <PageTitle
        title={templateTs1('creditBuilderAccountSelectionTitle')}
        subtitle={templateTs1('creditBuilderAccountSelectionText')}
      />
      <AccountSelectionController
        direction="from"
        onAccountCellPress={({ id }) => {
          dispatch(
            setSelectedCreditBuilderPaymentMethodParams({
              pocketId: params.pocketId,
              inputSelectedPaymentAccountId: id,
            }),
          );
          openCreditBuilderRepaymentSheet();
          navigation.goBack();
        }}
        onLinkNewAccountCellPress={() => navigation.navigate('Plaid', { action: 'LINK' })}
        testID="credit-builder-account-selection"
      />
    </ScrollLayout>
  );
}
