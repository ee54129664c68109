import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { Disclaimer } from 'vantu-ui/organisms/interstitial/footer';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { positionKey } from 'vantu-ui/utils/positionKey';
import type { CampaignDisclaimerPart } from '@/domain/points/endpoints';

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

type DisclaimerProps = { disclaimer?: CampaignDisclaimerPart[]; testID: string };

/** The terms of a promotion, as its campaign words them. */
export function CashControlBonusDetailsDisclaimer({ disclaimer, testID }: DisclaimerProps) {
  if (!disclaimer?.length) return null;
  return (
    <Disclaimer textAlign="left" marginHorizontal="none" testID={testID}>
      {disclaimer.map((part, index) =>
        typeof part === 'string' ? (
          part
        ) : (
          <InlineLink
            key={positionKey(part.link, index)}
            color="gray300"
            accessibilityRole="link"
            onPress={() => openUrlInBrowser(part.link)}
            analytics={['CashControlFooterDisclaimerLink']}
            testID={`${testID}-inline-link`}
          >
            {part.copy}
          </InlineLink>
        ),
      )}
    </Disclaimer>
  );
}
