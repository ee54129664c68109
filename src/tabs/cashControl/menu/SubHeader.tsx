import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import { BonusPointsSubHeader } from './BonusPointsSubHeader';
import type { CardItemDetails } from './cardItemDetails';
import { getSubHeaderText } from './getSubHeaderText';
import { SubHeaderImage } from './SubHeaderImage';

type SubHeaderProps = {
  testID: string;
  id: CashControlItemId;
  rowSubHeader?: CardItemDetails['subheader'];
  isDisabled: boolean;
  showBonusPoints: boolean;
  bonusPoints?: number;
};

/** What stands below an item's name: why it is of use, or that it is out of use. */
export function SubHeader(props: SubHeaderProps) {
  const { testID, id, rowSubHeader, isDisabled, showBonusPoints, bonusPoints = 0 } = props;
  const text = getSubHeaderText(props);
  const points = { testID, cashControlItemId: id, bonusPoints };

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
  if (!Array.isArray(rowSubHeader) || rowSubHeader.length === 0) return null;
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
