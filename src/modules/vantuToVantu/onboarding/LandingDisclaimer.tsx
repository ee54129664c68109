import { BodyDisclaimer } from 'vantu-ui/molecules/disclaimers/BodyDisclaimer';
import { DisclaimerText } from 'vantu-ui/molecules/disclaimers/DisclaimerText';
import { CashControlBonusDetailsDisclaimer } from '@/components/cashControlPromos/CashControlBonusDetailsDisclaimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CampaignDisclaimerPart } from '@/domain/points/endpoints';
import './strings';

interface LandingDisclaimerProps {
  /** What this landing asks of the customer besides. */
  more?: string;
  promoDisclaimer?: CampaignDisclaimerPart[];
  testID: string;
}

export const LandingDisclaimer = ({ more, promoDisclaimer, testID }: LandingDisclaimerProps) => (
  <BodyDisclaimer gap="xs" marginVertical="none">
    <DisclaimerText textAlign="left">{templateTs1('vantuToVantuLandingDisclaimer')}</DisclaimerText>
    {more ? <DisclaimerText textAlign="left">{more}</DisclaimerText> : null}
    <CashControlBonusDetailsDisclaimer
      disclaimer={promoDisclaimer}
      testID={`${testID}-bonus-disclaimer`}
    />
  </BodyDisclaimer>
);
