import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { AccountNumberCells } from '@/components/accountNumbers/AccountNumberCells';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import '../strings';

/** By which others find the pocket, or are paid from it. */
export function AccountDetails({ pocket }: { pocket: BankingPocket }) {
  const { pocket_id: pocketId, account_number, pocket_virtual_card_id } = pocket;
  const openCard = useOpenRoute('Card', { screen: 'VirtualCardDetails', params: { pocketId } });
  const hasCard = Boolean(pocket_virtual_card_id);
  if (!account_number && !hasCard) return null;
  return (
    <Box>
      <SectionTitle title={templateTs1('savePocketAccountDetails')} />
      <Card>
        {hasCard ? (
          <SmallCell
            leftColumnPrimaryLabel={templateTs1('savePocketVirtualCard')}
            leftColumnSecondaryLabel={templateTs1('savePocketVirtualCardText')}
            borderBottom={Boolean(account_number)}
            onPress={openCard}
            analytics={['SavePocketVirtualCard']}
            testID="settings-virtual-card"
          />
        ) : null}
        {account_number ? (
          <AccountNumberCells
            pocket={pocket}
            product="Savings"
            analyticsNames={{
              routing: 'SavePocketCopyRoutingNumber',
              account: 'SavePocketCopyAccountNumber',
            }}
            testID="save-pocket"
          />
        ) : null}
      </Card>
    </Box>
  );
}
