import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import type { TextProps } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Disclaimer } from 'vantu-ui/organisms/interstitial/footer';
import { positionKey } from 'vantu-ui/utils/positionKey';
import type { BonusDisclaimerPart, CampaignDisclaimerPart } from '@/domain/points/endpoints';

interface CampaignDisclaimerProps extends Pick<TextProps, 'textAlign' | 'marginHorizontal'> {
  disclaimer?: readonly (BonusDisclaimerPart | CampaignDisclaimerPart)[];
  /** What a press on one of its links reports. */
  event: string;
  testID: string;
}

/** The terms of a campaign, as it words them. */
export function CampaignDisclaimer(props: CampaignDisclaimerProps) {
  const { disclaimer = [], event, textAlign = 'left', marginHorizontal = 'none', testID } = props;
  if (disclaimer.length === 0) return null;
  return (
    <Disclaimer textAlign={textAlign} marginHorizontal={marginHorizontal} testID={testID}>
      {disclaimer.map((part, index) => {
        if (typeof part === 'string') return part;
        const { link, copy } = part;
        if (!link || !copy) return 'detail' in part ? part.detail : undefined;
        return (
          <InlineLink
            key={positionKey('disclaimer', index)}
            color="gray300"
            accessibilityRole="link"
            onPress={() => openUrlInBrowser(link)}
            analytics={[event]}
            testID={`${testID}-inline`}
          >
            {copy}
          </InlineLink>
        );
      })}
    </Disclaimer>
  );
}
