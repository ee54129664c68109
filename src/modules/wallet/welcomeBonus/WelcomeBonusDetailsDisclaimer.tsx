/*
 * Renders the disclaimer parts that come with a bonus, plain strings as text and the others as
 * links that open in the browser.
 */
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Disclaimer } from 'vantu-ui/organisms/interstitial/footer';
import { positionKey } from 'vantu-ui/utils/positionKey';
import type { CampaignDisclaimerPart } from '@/domain/points/endpoints';

interface WelcomeBonusDetailsDisclaimerProps {
  disclaimer?: readonly CampaignDisclaimerPart[];
  testID: string;
}

/** The bonus's own small print. */
export function WelcomeBonusDetailsDisclaimer(props: WelcomeBonusDetailsDisclaimerProps) {
  // The default covers a disclaimer left undefined, so that and an empty list both end in nothing
  // being drawn.
  const { disclaimer = [], testID } = props;
  if (disclaimer.length === 0) return null;
  // The strings go in without a key, because React asks for keys on elements in a list, not on
  // text. The links take theirs from their position.
  return (
    <Disclaimer textAlign="left" testID={testID}>
      {disclaimer.map((part, index) =>
        typeof part === 'string' ? (
          part
        ) : (
          <InlineLink
            key={positionKey('link', index)}
            accessibilityRole="link"
            color="gray300"
            onPress={() => openUrlInBrowser(part.link)}
            analytics={['WelcomeBonusDetailsFooterDisclaimerLink']}
            testID={testID}
          >
            {part.copy}
          </InlineLink>
        ),
      )}
    </Disclaimer>
  );
}
