import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import type { SpacingKey } from 'vantu-ui/theme/spacing';

type BannerProps = { text: string; marginHorizontal?: SpacingKey; testID: string };

/** Repeats on an item's own screens what the menu promised for it. */
export const CashControlPointsBanner = ({ text, marginHorizontal = 'm', testID }: BannerProps) => (
  <Box
    borderRadius={16}
    borderWidth={1}
    borderColor="productPointsDark"
    backgroundColor="productPoints2ExtraDark"
    paddingVertical="tiny"
    paddingHorizontal="xs"
    marginHorizontal={marginHorizontal}
    testID={`${testID}-container`}
  >
    <SmallCell
      chevron={false}
      LeftmostColumn={
        <VANTUIcon
          name="CashControlPointsFire"
          size="_bubbleIcon"
          color="productPointsPrimary"
          testID="transaction-details-reward-icon"
        />
      }
      leftColumnPrimaryLabel={text}
      multilinePrimaryLabel
      testID={`${testID}-cell`}
    />
  </Box>
);
