/*
 * Chooses how a pocket is pictured: in a progress ring, bare, or in a well. In each case a pocket
 * with an icon config is drawn by GoalIcon, and one without, or no pocket at all, by PocketIcon.
 * The ring wins over the well when both are asked for, and wellColors reads the well's colours
 * from the same config.
 */
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { IconSize } from 'vantu-ui/theme/iconSizes';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { calculateGoalProgress, isUserGeneratedPocket } from '@/domain/banking/pockets/pocketRules';
import {
  GoalIcon,
  getBorderColorFromId,
  getCircleWellColorFromId,
  getIconColorFromId,
} from './GoalIcon';
import { PocketIcon } from './PocketIcon';

interface PocketAvatarProps {
  pocket?: BankingPocket;
  testID?: string;
  withCircleWell?: boolean;
  /** The well takes the goal's colours. */
  withDynamicWellColor?: boolean;
  showGoalProgress?: boolean;
  product?: ProductName;
}

/** The picture of a pocket: a goal can show how far it is reached. */
export function PocketAvatar(props: PocketAvatarProps) {
  const {
    pocket,
    testID,
    withCircleWell,
    withDynamicWellColor = false,
    product,
    showGoalProgress,
  } = props;
  const config = pocket?.pocket_icon_config;
  const inner = (size?: IconSize) =>
    config ? (
      <GoalIcon config={config} size={size ?? 'sxl'} testID={`${testID}-icon`} />
    ) : (
      <PocketIcon pocket={pocket} size="sxl" testID={testID} product={product} />
    );

  // The ring needs a pocket that isUserGeneratedPocket accepts; for others the flag is passed over
  // and the choice goes on to the bare icon or the well.
  if (showGoalProgress && pocket && isUserGeneratedPocket(pocket)) {
    const { goal_amount: goalAmount, available_balance: goalBalance } = pocket;
    return (
      <CircularProgress
        progress={calculateGoalProgress({ goalAmount, goalBalance })}
        size="withoutContainer"
        color={getIconColorFromId(config?.color)}
        showShadow
        testID={`${testID}-progress`}
      >
        {inner('l')}
      </CircularProgress>
    );
  }
  if (!withCircleWell) return inner();
  return (
    <CircleWell {...wellColors(pocket, withDynamicWellColor)} testID={`${testID}-well`}>
      {inner('xl')}
    </CircleWell>
  );
}

const well = (color: ColorKey | undefined, borderColor: ColorKey | undefined, borderWidth = 1) => ({
  color,
  border: { borderColor },
  borderWidth,
});

function wellColors(pocket: BankingPocket | undefined, isDynamic: boolean) {
  const config = pocket?.pocket_icon_config;
  // Without a config there is no colour id to look up, so isDynamic has no effect here.
  if (!config) return well('productCashDark', 'productCashPrimaryAlpha');
  // The dynamic well takes both colours from the goal's id: colorA gives 'accentA2XDark' with a
  // border of 'accentALight'. The fixed one uses one colour for both, so its border doesn't stand
  // out.
  return isDynamic
    ? well(getCircleWellColorFromId(config.color), getBorderColorFromId(config.color))
    : {
        color: 'backgroundQuaternary' as const,
        border: { borderColor: 'backgroundQuaternary' as const },
      };
}
