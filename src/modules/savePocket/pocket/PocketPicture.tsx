import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { getCircleWellColorFromId } from '@/components/accountIcons/GoalIcon';
import { PocketAvatar } from '@/components/accountIcons/PocketAvatar';
import type { BankingPocket } from '@/domain/banking/endpoints';

/** Stands above a pocket's name or balance. */
export function PocketPicture({ pocket }: { pocket: BankingPocket }) {
  const icon = pocket.pocket_icon_config;
  return (
    <CircleWell
      size="xxl"
      color={icon ? getCircleWellColorFromId(icon.color) : 'productSavingsDark'}
    >
      <PocketAvatar pocket={pocket} product="Savings" testID="save-pocket-avatar" />
    </CircleWell>
  );
}
