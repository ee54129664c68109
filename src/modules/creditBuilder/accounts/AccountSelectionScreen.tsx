import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { usePaymentAccounts } from '@/components/paymentAccounts/usePaymentAccounts';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { LoadedAccount } from '../LoadedAccount';
import { setSelectedCreditBuilderPaymentMethodParams } from '../payment/creditBuilderRepaymentSlice';
import { useCreditBuilderRepaymentSheet } from '../payment/useCreditBuilderRepayment';
import type { CreditBuilderDetailRoutes } from '../routes';
import { AccountSelectionController } from './AccountSelectionController';
import './strings';

const TEST_ID = 'credit-builder-account-selection';

type Props = StaticScreenProps<CreditBuilderDetailRoutes['CreditBuilderAccountSelection']>;

/** All that can pay the credit builder; with what is chosen, the sheet opens again on the screen before. */
export const AccountSelectionScreen = ({ route: { params } }: Props) => (
  <LoadedAccount pocketId={params.pocketId} testID={TEST_ID}>
    {(pocket) => <AccountSelection pocket={pocket} amount={params.amount} />}
  </LoadedAccount>
);

type SelectionProps = { pocket: CreditBuilderPocket; amount?: number };

function AccountSelection({ pocket, amount }: SelectionProps) {
  const { goBack } = useNavigation();
  const dispatch = useAppDispatch();
  const { openCreditBuilderRepaymentSheet } = useCreditBuilderRepaymentSheet();
  const { accounts, ...lists } = usePaymentAccounts(pocket);
  return (
    <ScrollLayout testID={TEST_ID}>
      <PageTitle
        title={templateTs1('creditBuilderAccountSelectionTitle')}
        subtitle={templateTs1('creditBuilderAccountSelectionText')}
      />
      <AccountSelectionController
        accounts={accounts}
        lists={lists}
        onAccountCellPress={({ id }) => {
          dispatch(
            setSelectedCreditBuilderPaymentMethodParams({
              pocketId: pocket.pocket_id,
              inputSelectedPaymentAccountId: id,
              amount,
            }),
          );
          openCreditBuilderRepaymentSheet();
          goBack();
        }}
        testID={TEST_ID}
      />
    </ScrollLayout>
  );
}
