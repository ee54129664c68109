import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import {
  useAutoRedeemPointsMutation,
  useGetRedemptionOptionsQuery,
} from '@/domain/points/pointsLedgerApi';
import { selectPocketTransferCheckingAndSavingAccounts } from '@/domain/transfers/accounts/pocketAccountLists';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import './strings';

/** Has all points become cash once a month, without a further press. */
export function AutoRedemptionCell() {
  const userId = useAppSelector(selectUserId);
  const { data } = useGetRedemptionOptionsQuery();
  useGetBankingPocketsQuery({ userId });
  const pockets = useAppSelector(selectPocketTransferCheckingAndSavingAccounts(userId));
  const [change, { isLoading, originalArgs: chosen }] = useAutoRedeemPointsMutation();
  const { is_enabled, pocket_id } = data?.auto_redemption ?? {};
  const pocket = pockets.find(({ id }) => id === pocket_id) ?? pockets[0];
  if (is_enabled === undefined || !pocket) return null;
  return (
    <SwitchCell
      leftColumnPrimaryLabel={templateTs1('autoRedeemPointsTitle')}
      leftColumnSecondaryLabel={templateTs1('autoRedeemPointsText', {
        account: getAccountDisplayName(pocket),
      })}
      marginHorizontal="m"
      value={isLoading && chosen ? chosen.is_enabled : is_enabled}
      disabled={isLoading}
      onValueChange={(isOn) => void change({ is_enabled: isOn, pocket_id: pocket.id })}
      product="Points"
      analytics={['AutoRedeemPoints']}
      testID="auto-redeem-points"
    />
  );
}
