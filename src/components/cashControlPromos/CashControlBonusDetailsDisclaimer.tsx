/*
 * Turns the parts of a campaign's disclaimer into one run of text, in the order given. A plain
 * string is shown as it is, and any other part becomes a link that opens its address in the
 * browser.
 */
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Disclaimer } from 'vantu-ui/organisms/interstitial/footer';
import { positionKey } from 'vantu-ui/utils/positionKey';
import type { CampaignDisclaimerPart } from '@/domain/points/endpoints';

/**
 * `testID` names the whole text, and its links share one ID made from it.
 */
type DisclaimerProps = { disclaimer?: CampaignDisclaimerPart[]; testID: string };

/** The terms of a promotion, as its campaign words them. */
export function CashControlBonusDetailsDisclaimer({ disclaimer, testID }: DisclaimerProps) {
  // Covers both a campaign without a disclaimer and one with an empty list, so no empty footer is
  // drawn.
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
