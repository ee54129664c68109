import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { paymentSourceTypeOf } from '@/components/autopay/usePocketAutopay';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditBuilderCommandSetLoanPayoutDestinationMutation } from '@/domain/creditBuilder/creditBuilderCommands';
import { CREDIT_BUILDER_TRANSFER_NOTICE } from '@/domain/creditBuilder/creditBuilderConstants';
import { useDefaultCreditBuilderPocket } from '@/domain/creditBuilder/creditBuilderSelectors';
import { isSystemGeneratedPocket } from '@/domain/transfers/accounts/accountKinds';
import { filterTransferLinkedAccountsByDirection } from '@/domain/transfers/accounts/linkedAccountRules';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import {
  isBaseTransferAccountAvailable,
  selectTransferAccountById,
} from '@/domain/transfers/accounts/transferAccountSelectors';
import { useAccountLists } from '@/domain/transfers/accounts/useAccountLists';
import { useOfferedAccounts } from '@/domain/transfers/accounts/useOfferedAccounts';
import { getPocketAccountName } from '@/domain/transfers/texts/pocketAccountName';
import type { CreditBuilderDetailRoutes } from '../routes';
import { AccountSelectionController } from './AccountSelectionController';
import './strings';

type Props = StaticScreenProps<CreditBuilderDetailRoutes['CreditBuilderPayoutMethod']>;

/** Which account gets what the customer has saved in the credit builder. */
export function CreditBuilderPayoutMethodScreen({ route: { params } }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<CreditBuilderDetailRoutes>>();
  const toast = useToast();
  const { pocket } = useDefaultCreditBuilderPocket();
  const { pocketId = pocket?.pocket_id ?? '', selectedPayoutAccountId } = params ?? {};
  const userId = useAppSelector(selectUserId);
  const selected = useAppSelector(
    selectTransferAccountById({ userId, accountId: selectedPayoutAccountId }),
  );
  const [setDestination, { isLoading }] = useCreditBuilderCommandSetLoanPayoutDestinationMutation();
  useLoader({ isLoading, variant: 'translucent' });

  async function choose(account: TransferAccount) {
    const { error } = await setDestination({
      pocket_id: pocketId,
      payment_source: paymentSourceTypeOf(account),
      payment_source_id: account.id,
    });
    if (error) return;
    navigation.popTo('CreditBuilderSettings', { pocketId, payoutDestinationId: account.id });
    const name = getPocketAccountName(account);
    const header = templateTs1('creditBuilderContributionsUpdatedToast', { name });
    toast.show({ header, product: 'CreditBuilder' });
  }

  const { MINIMUM_AMOUNT_OF_DAYS, MAXIMUM_AMOUNT_OF_DAYS } = CREDIT_BUILDER_TRANSFER_NOTICE;
  return (
    <ScrollLayout testID="credit-builder-payout-method-screen">
      <PageTitle
        title={templateTs1('creditBuilderContributionsHeader')}
        subtitle={templateTs1('creditBuilderContributionsSubheader')}
      />
      <AccountSelectionController
        {...usePayoutAccounts()}
        selected={selected}
        externalAccountDisclaimer={templateTs1('accountSelectionTransferNotice', {
          minDays: MINIMUM_AMOUNT_OF_DAYS,
          maxDays: MAXIMUM_AMOUNT_OF_DAYS,
        })}
        onAccountCellPress={choose}
        testID="credit-builder-payout-selection-controller"
      />
    </ScrollLayout>
  );
}

/** Where savings can go: not to what saves by itself, nor to goals. */
function usePayoutAccounts() {
  const lists = useAccountLists({ refetchOnMountOrArgChange: true });
  const { pockets, linkedAccounts, debitCards } = useOfferedAccounts('to', {});
  const accounts = [
    ...pockets.filter(isSystemGeneratedPocket),
    ...filterTransferLinkedAccountsByDirection(linkedAccounts, 'to'),
    ...debitCards,
  ];
  return { lists, accounts: accounts.filter((account) => isBaseTransferAccountAvailable(account)) };
}
