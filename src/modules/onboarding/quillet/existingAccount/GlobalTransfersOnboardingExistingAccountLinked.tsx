import { openUrlWithTarget } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { toCurrencyFormat } from '@/core/format/currency';
import { useLoader } from '@/core/loader/useLoader';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectPocketsAvailableBalance } from '@/domain/banking/pockets/pocketSelectors';
import { ExistingAccountPage } from '../../existingAccount/ExistingAccountPage';
import '../strings';

/** The transfer goes on from the account's money. */
export function GlobalTransfersOnboardingExistingAccountLinked() {
  const userId = useAppSelector(selectUserId);
  const { isLoading, isSuccess } = useGetBankingPocketsQuery({ userId });
  const balance = useAppSelector(selectPocketsAvailableBalance(userId));
  useLoader({ isLoading, variant: 'opaque' });
  if (isLoading) return null;
  return (
    <ExistingAccountPage
      title={templateTs1('retailGlobalTransferExistingTitle')}
      subtitle={
        isSuccess
          ? templateTs1('retailGlobalTransferExistingSubtitle', {
              balance: toCurrencyFormat(balance),
            })
          : templateTs1('retailGlobalTransferExistingNoBalanceSubtitle')
      }
      footer={
        <>
          <Button
            color={getProductButtonColor('Cash')}
            onPress={() => openUrlWithTarget(config.VANTU_GLOBAL_TRANSFER_URL, '_blank')}
            analytics={['QuilletGlobalTransferExistingAccountFinishTransferButton']}
            testID="quillet-finish-transfer"
          >
            {templateTs1('retailGlobalTransferExistingFinishTransferButton')}
          </Button>
          <Button
            color={getProductButtonColor('Cash')}
            variant="tertiary"
            onPress={() => openUrlWithTarget(config.VANTU_INSTORE_ADD_MONEY_URL, '_blank')}
            analytics={['QuilletGlobalTransferExistingAccountAddFundsButton']}
            testID="quillet-add-funds"
          >
            {templateTs1('retailGlobalTransferExistingAddFundsButton')}
          </Button>
        </>
      }
    />
  );
}
