/*
 * Holds the general empty-state card together with the texts and icons for empty transaction
 * lists. NoTransactionsCard asks getEmptyState for the header, subtitle and icons that fit the
 * given type, and spreads them into NullStateCard, which does the drawing. The icon sets are
 * exported too, so that other lists can use them with texts of their own. Importing the
 * transaction strings registers the texts that are looked up here.
 */
import type { ComponentType } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/transactions/strings';

export type VantuUpType = 'CASH_BACK' | 'ROUND_UP';

/** Stands where the latest activity would be. */
export const NoTransactionsCard = ({ vantuUpType }: { vantuUpType?: VantuUpType }) => (
  <NullStateCard
    {...getEmptyState(vantuUpType)}
    showIconBorder
    testID="transactions-list-empty-state"
  />
);

/**
 * The names of the returned fields match the props of NullStateCard, so the result can be spread
 * into it. An undefined type falls through to the general texts. The texts are looked up at each
 * call, not when the module loads.
 */
export function getEmptyState(type: VantuUpType | undefined) {
  if (type === 'CASH_BACK') {
    return {
      header: templateTs1('transactionsListCashBackEmptyHeader'),
      subtitle: templateTs1('transactionsListCashBackEmptyPaymentsSubHeader'),
      icons: EMPTY_STATE_ICONS,
    };
  }
  if (type === 'ROUND_UP') {
    return {
      header: templateTs1('transactionsListRoundUpsEmptyHeader'),
      subtitle: templateTs1('transactionsListEmptyRoundUpsPaymentsSubHeader'),
      icons: EMPTY_STATE_ROUND_UPS_ICON,
    };
  }
  return {
    header: templateTs1('transactionsListEmptyHeader'),
    subtitle: templateTs1('transactionsListEmptySubHeader'),
    icons: EMPTY_STATE_ICONS,
  };
}

/**
 * The name doubles as the React key in the row of icons, so one set should not hold the same icon
 * twice.
 */
export type NullStateIcon = { name: IconName; iconColor: ColorKey; backgroundColor: ColorKey };

/**
 * The const assertion keeps the colour names as literals; as plain strings they would not fit
 * ColorKey once spread into an icon.
 */
const SAVINGS = {
  iconColor: 'productSavingsExtraDark',
  backgroundColor: 'productSavingsPrimary',
} as const;

const ROUND_UP: NullStateIcon = {
  name: 'MoneyMovementRoundUp',
  iconColor: 'productRoundUpsDark',
  backgroundColor: 'productRoundUpsPrimary',
};

/**
 * Drawn from left to right in this order, each after the first overlapping the one before it.
 */
export const EMPTY_STATE_ICONS: NullStateIcon[] = [
  { name: 'MoneyMovementMoneyIn', ...SAVINGS },
  ROUND_UP,
  { name: 'GenericApy', ...SAVINGS },
];

/**
 * Shares its one icon object with the general set, so a change to the round-up colours shows in
 * both.
 */
export const EMPTY_STATE_ROUND_UPS_ICON: NullStateIcon[] = [ROUND_UP];

interface NullStateCardProps {
  header: string;
  subtitle: string;
  /** Drawn where there are no icons. */
  ImageSource?: ComponentType<{ width: number; height: number }>;
  /**
   * Any icon here keeps ImageSource from being drawn.
   */
  icons?: readonly NullStateIcon[];
  /**
   * The border has the colour of the card behind it, so it reads as a gap where the circles
   * overlap.
   */
  showIconBorder?: boolean;
  testID?: string;
}

const IMAGE_SIDE = 80;

/** Stands where something would be that the customer has none of yet. */
export function NullStateCard(props: NullStateCardProps) {
  // The default makes a missing list and an empty one the same: no circles, no margin above their
  // row, and room for ImageSource if there is one.
  const { header, subtitle, ImageSource, icons = [], showIconBorder = false, testID } = props;
  const { spacing } = useDesignTheme();
  return (
    <Card backgroundColor="backgroundSecondary" padding="l" testID={testID}>
      <Box alignItems="center" gap="xs">
        <Text variant="title-m-bold-corvel" textAlign="center">
          {header}
        </Text>
        <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
          {subtitle}
        </Text>
        {icons.length === 0 && ImageSource ? (
          <ImageSource width={IMAGE_SIDE} height={IMAGE_SIDE} />
        ) : null}
        <Box flexDirection="row" justifyContent="center" marginTop={icons.length ? 's' : undefined}>
          {icons.map(({ name, iconColor, backgroundColor }, index) => (
            <CircleWell
              key={name}
              size="filter_button"
              color={backgroundColor}
              border={showIconBorder ? { borderColor: 'backgroundSecondary' } : undefined}
              borderWidth={3}
              style={index > 0 && { marginLeft: -spacing.xs }}
            >
              <VANTUIcon name={name} color={iconColor} size="l" />
            </CircleWell>
          ))}
        </Box>
      </Box>
    </Card>
  );
}
