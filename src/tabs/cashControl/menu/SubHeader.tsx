/*
 * Renders the second line of a menu row in one of three forms: words, a set of company names, or
 * nothing. getSubHeaderText is asked first and decides between them, and company names are tried
 * only when it gives no text. Bonus points join either form, in running text after words or as a
 * line of their own above the names.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { toFormatValuePattern } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import { type CardItemDetails, LOGOS, type LogoName } from './cardItemDetails';
import '../strings';

type SubHeaderProps = {
  testID: string;
  id: CashControlItemId;
  rowSubHeader?: CardItemDetails['subheader'];
  isDisabled: boolean;
  /**
   * Expected to be false when isDisabled is true, which the menu row sees to. Otherwise points
   * would follow the word for unavailable.
   */
  showBonusPoints: boolean;
  bonusPoints?: number;
};

/** What stands below an item's name: why it is of use, or that it is out of use. */
export function SubHeader(props: SubHeaderProps) {
  const { testID, id, rowSubHeader, isDisabled, showBonusPoints, bonusPoints = 0 } = props;
  // The props carry the three fields that the function reads, so they can be passed whole.
  const text = getSubHeaderText(props);
  const points = { testID, cashControlItemId: id, bonusPoints };

  // The points are nested in the same Text, so they run on after the words and wrap with them.
  if (text) {
    return (
      <Text
        variant={isDisabled ? 'title-xs-italic' : 'title-xs-regular'}
        color={isDisabled ? 'contentDisabled' : 'contentPrimary'}
        testID={`${testID}-${id}-subheader`}
      >
        {text}
        {showBonusPoints ? <BonusPointsSubHeader {...points} /> : null}
      </Text>
    );
  }
  // Reached without words. An item with no subheader ends here with nothing, even if it is
  // disabled or has points.
  if (!Array.isArray(rowSubHeader) || rowSubHeader.length === 0) return null;
  // No words come before the points here, so they take the capitalized string.
  return (
    <Box testID={`${testID}-${id}-subheader`}>
      {showBonusPoints ? <BonusPointsSubHeader {...points} isCapitalized /> : null}
      <Box
        flexDirection="row"
        flexWrap="wrap"
        columnGap="m"
        rowGap="tiny"
        marginTop="xs"
        testID={`${testID}-subheader-logos`}
      >
        {rowSubHeader.map((imageName) => (
          <SubHeaderImage key={imageName} imageName={imageName} />
        ))}
      </Box>
    </Box>
  );
}

type SubHeaderState = {
  isDisabled: boolean;
  showBonusPoints: boolean;
  rowSubHeader?: CardItemDetails['subheader'];
};

/** The words below an item's name; companies have none, and points come after them. */
function getSubHeaderText(state: SubHeaderState): string | undefined {
  const { isDisabled, showBonusPoints, rowSubHeader } = state;
  // An item without a subheader gets no words, not even that it is unavailable.
  if (!rowSubHeader) return undefined;
  // Has to come before the type check: a disabled item with a list of companies then says that it
  // is unavailable and shows no names.
  if (isDisabled) return templateTs1('unavailable');
  if (typeof rowSubHeader !== 'string') return undefined;
  // With points, the text comes from a template that takes the subheader, ready for the points
  // that SubHeader appends.
  return showBonusPoints
    ? templateTs1('cashControlV2SubheaderWithPointsDivider', { subheader: rowSubHeader })
    : rowSubHeader;
}

type BonusPointsSubHeaderProps = {
  testID: string;
  cashControlItemId: CashControlItemId;
  bonusPoints: number;
  /** Whether it begins a line. */
  isCapitalized?: boolean;
};

function BonusPointsSubHeader(props: BonusPointsSubHeaderProps) {
  const { testID, cashControlItemId, bonusPoints, isCapitalized } = props;
  // Formatted before it reaches the template, in the same way as on the send-money cards.
  const points = { bonusPoints: toFormatValuePattern(bonusPoints) };
  return (
    <Text
      variant="title-xs-bold"
      color="productPointsPrimary"
      testID={`${testID}-${cashControlItemId}-subheader-points`}
    >
      {isCapitalized
        ? templateTs1('cashControlV2BonusPointsCapitalizedSubheader', points)
        : templateTs1('cashControlV2BonusPointsSubheader', points)}
    </Text>
  );
}

function SubHeaderImage({ imageName }: { imageName: LogoName }) {
  // A name without an entry in LOGOS draws nothing, not an empty box.
  if (!LOGOS[imageName]) return null;
  return (
    <Box backgroundColor="backgroundTertiary" borderRadius={8} paddingHorizontal="xs">
      <Text variant="title-xs-bold" color="contentSecondary">
        {LOGOS[imageName]}
      </Text>
    </Box>
  );
}
