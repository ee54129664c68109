/*
 * Renders one titled card of the menu with a row for each item id. The card passes its shared
 * props through to the rows, and each row works out for itself whether it is blocked, what it says
 * and whether it shows bonus points. A press reports the id to the shared onPress, which decides
 * what follows.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { GradientBorderCard } from 'vantu-ui/molecules/cards/GradientBorderCard';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { BANKING_CARD_GRADIENT } from '@/core/layout/cardGradients';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import {
  isCashControlItemUndiscoverable,
  useIsCashControlItemBlocked,
} from '../rules/itemAvailability';
import type { CardItemDetails } from './cardItemDetails';
import type { MenuItemProps } from './menuSections';
import { SubHeader } from './SubHeader';

/**
 * Props that the card hands on to its rows unchanged.
 */
type CardItemProps = MenuItemProps & {
  testID: string;
  getCardItemDetails: (id: CashControlItemId) => CardItemDetails | undefined;
};

type CashControlMenuCardProps = CardItemProps & { title: string; items: CashControlItemId[] };

/**
 * Whatever is not title or items is gathered in item and spread into each row, so a new shared
 * prop needs adding to CardItemProps only.
 */
export function CashControlMenuCard({ title, items, ...item }: CashControlMenuCardProps) {
  const { testID } = item;
  return (
    <Box>
      <SectionTitle title={title} testID={testID} />
      <GradientBorderCard
        borderColors={BANKING_CARD_GRADIENT}
        paddingHorizontal="m"
        testID={`${testID}-card`}
      >
        {items.map((id, index) => (
          <CashControlMenuCardItem
            key={id}
            {...item}
            id={id}
            index={index}
            arrayLength={items.length}
          />
        ))}
      </GradientBorderCard>
    </Box>
  );
}

type CashControlMenuCardItemProps = CardItemProps & {
  id: CashControlItemId;
  /**
   * Together with arrayLength this decides the dividing line: of 3 items, indexes 0 and 1 get one
   * and index 2, the last, does not.
   */
  index: number;
  arrayLength: number;
};

/** One row of the menu. One that is out of use can still be pressed, and then says why. */
function CashControlMenuCardItem(props: CashControlMenuCardItemProps) {
  const {
    id,
    index,
    arrayLength,
    testID,
    bankingFlagsAvailability,
    onPress,
    getCardItemDetails,
    getPromoTag,
  } = props;
  // This hook has to stay above the early return below, since React needs the same hooks in the
  // same order on each render.
  const disabled = useIsCashControlItemBlocked(bankingFlagsAvailability)(id);
  const details = getCardItemDetails(id);
  // An item without details has no row, and neither has one that counts as undiscoverable under
  // the current flags.
  if (!details || isCashControlItemUndiscoverable(id, bankingFlagsAvailability)) return null;

  // An item without a promo tag, or with a tag that has no points, counts as 0 and so shows none.
  const bonusPoints = getPromoTag(id)?.bonusPoints ?? 0;
  // Being blocked outweighs a promo: a blocked item with 500 points keeps its usual icon, in the
  // disabled colour, and mentions no points.
  const showBonusPoints = !disabled && bonusPoints > 0;
  const activeColor = showBonusPoints ? 'productPointsPrimary' : 'productCashPrimary';
  // disabled goes to the cell and not to the pressable, which is why a blocked row still calls
  // onPress.
  return (
    <PressableContainer
      onPress={() => onPress(id)}
      analytics={['CashControlMenuCardItem', { id }]}
      testID={`${testID}-${id}-container`}
    >
      <SmallCell
        disabled={disabled}
        borderBottom={index < arrayLength - 1}
        leftColumnPrimaryLabel={details.header}
        LeftColumnSecondary={
          <SubHeader
            testID={testID}
            id={id}
            rowSubHeader={details.subheader}
            isDisabled={disabled}
            showBonusPoints={showBonusPoints}
            bonusPoints={bonusPoints}
          />
        }
        LeftmostColumn={
          <VANTUIcon
            name={showBonusPoints ? 'CashControlPointsFire' : details.iconName}
            color={disabled ? 'contentDisabled' : activeColor}
            size="xl"
            testID={`${testID}-${id}-icon`}
          />
        }
        testID={`${testID}-${id}-small-cell`}
      />
    </PressableContainer>
  );
}
