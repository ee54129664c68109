/*
 * Shows a pocket by its type, as a named icon or as an emoji. mapPocketParamsToIcon makes the
 * choice and answers with the EMOJI marker where an emoji is due; PocketIcon has to test for that
 * marker before it passes the result on as an icon name.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import type { IconSize } from 'vantu-ui/theme/iconSizes';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type BankingPocket, PocketType } from '@/domain/banking/endpoints';
import '@/domain/banking/pockets/strings';

interface PocketIconProps {
  pocket?: BankingPocket;
  size?: IconSize;
  testID?: string;
  product?: ProductName;
}

/** What a pocket shows that has no icon of the customer's choice. */
export function PocketIcon({ pocket, size = 'default', testID, product }: PocketIconProps) {
  const { iconSize } = useDesignTheme();
  const icon = mapPocketToIcon(pocket);
  if (icon !== EMOJI) {
    return <VANTUIcon name={icon} size={size} testID={testID} product={product} />;
  }
  // The box is at least as large as an icon of this size, so an emoji takes up the same room. An
  // empty pocket_emoji gives way to the default too, as || passes over empty strings.
  const { width, height } = iconSize[size];
  return (
    <Box
      minWidth={width}
      minHeight={height}
      alignItems="center"
      justifyContent="center"
      testID={`${testID}-container`}
    >
      <Text fontSize={12} testID={testID}>
        {pocket?.pocket_emoji || templateTs1('defaultPocketEmoji')}
      </Text>
    </Box>
  );
}

/** Says that the pocket has an emoji instead of an icon. */
const EMOJI = 'emoji';

/**
 * isDefault counts only for Saving: true gives 'GenericSavings', while false or undefined gives
 * the emoji. An unknown or missing type ends at 'GenericChecking'.
 */
export function mapPocketParamsToIcon(type?: string, isDefault?: boolean): IconName | typeof EMOJI {
  switch (type) {
    case PocketType.Saving:
      return isDefault ? 'GenericSavings' : EMOJI;
    case PocketType.PayAutosave:
    case PocketType.Autosave:
      return 'GenericPayAutosave';
    case PocketType.OrrinSave:
      return 'GenericCrewline';
    default:
      return 'GenericChecking';
  }
}

export const mapPocketToIcon = (pocket?: Pick<BankingPocket, 'type' | 'is_default'>) =>
  mapPocketParamsToIcon(pocket?.type, pocket?.is_default);
