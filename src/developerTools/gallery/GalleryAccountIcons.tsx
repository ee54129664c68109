import { Box } from 'vantu-ui/atoms/Box';
import { ColorData, IconData } from '@/components/accountIcons/GoalIcon';
import { PocketAvatar } from '@/components/accountIcons/PocketAvatar';
import { renderLoanAccountIcon } from '@/components/accountIcons/renderLoanAccountIcon';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { GallerySample } from './GallerySample';

const checking: BankingPocket = {
  pocket_id: 'checking',
  name: 'Checking',
  type: 'Spending',
  is_default: true,
  available_balance: 60,
  balance: 60,
  context_user_relation: 'OWNER',
  members: [],
  active_features: [],
};
const savings: BankingPocket = { ...checking, pocket_id: 'savings', type: 'Saving' };
const saving: BankingPocket = { ...savings, pocket_id: 'goal', is_default: false, goal_amount: 90 };
const goals = IconData.map(({ id: icon }, index): BankingPocket => {
  const color = ColorData[index % ColorData.length]?.id ?? '';
  return { ...saving, pocket_id: icon, pocket_icon_config: { icon, color } };
});
const pockets = [
  checking,
  savings,
  { ...saving, pocket_emoji: '🚲' },
  saving,
  ...goals.slice(0, 4),
];
const bank = 'MoneyMovementBank';

const STYLES = {
  Plain: {},
  'In a well': { withCircleWell: true },
  'In a well of its colour': { withCircleWell: true, withDynamicWellColor: true },
  'With the progress of goals': { withCircleWell: true, showGoalProgress: true },
};

export const GalleryAccountIcons = () => (
  <>
    {Object.entries(STYLES).map(([label, style]) => (
      <GallerySample key={label} label={label}>
        <Box flexDirection="row" flexWrap="wrap" gap="xs">
          {[...pockets, ...goals.slice(4)].map((pocket) => (
            <PocketAvatar key={pocket.pocket_id} pocket={pocket} product="Cash" {...style} />
          ))}
        </Box>
      </GallerySample>
    ))}
    <GallerySample label="Transfers">
      <Box flexDirection="row" gap="xs">
        <TransferIcon iconName={bank} product="Cash" />
        <TransferIcon iconName="CardCard" product="Cash" />
        <TransferIcon iconName="GenericFennix" product="Cash" />
        <TransferIcon product="Cash" />
      </Box>
    </GallerySample>
    <GallerySample label="Payments of loans">
      <Box flexDirection="row" alignItems="center" gap="xs">
        {renderLoanAccountIcon(new PocketTransferAccount(checking))}
        {renderLoanAccountIcon(goals[1] && new PocketTransferAccount(goals[1]))}
        {renderLoanAccountIcon()}
      </Box>
    </GallerySample>
  </>
);
