/*
 * Shows the send-money title above up to two large cards, and below them a note when global
 * transfers are restricted by age. The cards come from a fixed table, narrowed to the ids that the
 * menu passes in. Blocked state and bonus points are looked up for each card here, so the card
 * itself only draws what it is given. A press goes back to the menu's onPress with the item's id.
 */
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import type { IconName } from 'vantu-ui/icons/icons';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { toFormatValuePattern } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isBankingFeatureUserAgeRestriction } from '@/domain/banking/availability/availabilityStatuses';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import { useIsCashControlItemBlocked } from '../rules/itemAvailability';
import type { MenuItemProps } from './menuSections';
import '@/domain/banking/availability/strings';
import '../strings';

type PromoItem = {
  id: CashControlItemId;
  /**
   * Does not place the card, which follows the order of the table. It goes into the card's testID
   * and analytics, so it has to differ between entries.
   */
  side: 'left' | 'right';
  /**
   * A string key, turned into text only at render.
   */
  header: string;
  icon: IconName;
  colors: ColorKey[];
};

/**
 * The order here is the order on screen. useCashControlMenu takes its promo ids from this table
 * too, so an entry added here also becomes a candidate there.
 */
export const PROMO_ITEMS: PromoItem[] = [
  {
    id: 'vantu-to-vantu-transfer',
    side: 'left',
    header: 'cashControlV2VantuToVantuHeader',
    icon: 'CashControlVantuToVantu',
    colors: ['azure', 'productCashDark'],
  },
  {
    id: 'global-transfer-item',
    side: 'right',
    header: 'cashControlV2GlobalTransfersHeader',
    icon: 'CashControlGlobalTransfer',
    colors: ['purpleLight', 'purpleDark'],
  },
];

/**
 * The table is filtered by items, not the other way round, so the order of items has no effect and
 * an id missing from the table draws nothing.
 */
type CashControlMenuPromoHeaderProps = MenuItemProps & {
  /** Which of the two the menu offers. */
  items: CashControlItemId[];
  testID: string;
};

/** Sending money to people, here and abroad. */
export function CashControlMenuPromoHeader(props: CashControlMenuPromoHeaderProps) {
  const { items, bankingFlagsAvailability, onPress, getPromoTag, testID } = props;
  // Returns a function that is asked once for each card, so the hook itself runs once and not
  // inside the loop.
  const isBlocked = useIsCashControlItemBlocked(bankingFlagsAvailability);
  // When this holds, the note follows the cards and the row gives up its bottom margin, which
  // leaves the note's own top margin to set the gap.
  const isUnderAge = isBankingFeatureUserAgeRestriction(bankingFlagsAvailability.GLOBAL_TRANSFER);
  // useIsEnlarged() is a hook although it is called within the markup. It runs on each render, and
  // putting it behind a condition would break the order of hooks.
  return (
    <Box>
      <SectionTitle title={templateTs1('cashControlV2SendMoneyTitle')} testID={testID} />
      <Box
        flexDirection={useIsEnlarged() ? 'column' : 'row'}
        gap="s"
        marginBottom={isUnderAge ? undefined : 'm'}
      >
        {PROMO_ITEMS.filter(({ id }) => items.includes(id)).map((item) => (
          <CashControlPromoCard
            key={item.id}
            side={item.side}
            header={templateTs1(item.header) ?? ''}
            image={
              <CircleWell size="filter_button" color={{ colors: item.colors }}>
                <VANTUIcon name={item.icon} color="white" />
              </CircleWell>
            }
            disabled={isBlocked(item.id)}
            bonusPoints={getPromoTag(item.id)?.bonusPoints}
            onPress={() => onPress(item.id)}
            testID={`${testID}-promo-card-${item.side}`}
          />
        ))}
      </Box>
      {isUnderAge ? (
        <Text variant="title-xs-regular" color="contentTertiary" marginTop="xs">
          {templateTs1('cashControlV2GlobalTransferAgeDisclaimer')}
        </Text>
      ) : null}
    </Box>
  );
}

type CashControlPromoCardProps = {
  image: ReactNode;
  header: string;
  /**
   * Changes the look alone: the title turns paler and a line says that the item is unavailable.
   */
  disabled: boolean;
  onPress: () => void;
  side: 'left' | 'right';
  bonusPoints?: number;
  testID: string;
};

/** A way to send money, large enough to be found at a glance. */
function CashControlPromoCard(props: CashControlPromoCardProps) {
  // Without a promo tag bonusPoints is undefined and becomes 0, which the check below leaves out.
  const { image, header, disabled, onPress, side, bonusPoints = 0, testID } = props;
  // onPress stays attached when the card is disabled, so the press still reaches the menu. The
  // last two lines exclude each other: a disabled card with 500 points says only that it is
  // unavailable.
  return (
    <PressableContainer
      flex={1}
      gap="s"
      padding="m"
      borderRadius={16}
      backgroundColor="backgroundSecondary"
      onPress={onPress}
      analytics={['CashControlPromoCard', { side }]}
      testID={testID}
    >
      {image}
      <Text variant="title-s-bold" color={disabled ? 'contentTertiary' : 'contentPrimary'}>
        {header}
      </Text>
      {disabled ? (
        <Text variant="title-xs-italic" color="contentTertiary">
          {templateTs1('unavailable')}
        </Text>
      ) : null}
      {!disabled && bonusPoints > 0 ? (
        <Text variant="title-xs-bold" color="productPointsPrimary" testID={`${testID}-points`}>
          {templateTs1('cashControlV2BonusPointsCapitalizedSubheader', {
            bonusPoints: toFormatValuePattern(bonusPoints),
          })}
        </Text>
      ) : null}
    </PressableContainer>
  );
}
