import { BodyDisclaimer, DisclaimerText } from 'vantu-ui/molecules/disclaimers';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { CashControlBonusDetailsDisclaimer } from '@/components/CashControlPointsBanner';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CampaignDisclaimerPart } from '@/domain/points/endpoints';
import { useOneAtATime } from './useOneAtATime';
import './strings';

type GetStartedButtonProps = { isAvailable: boolean; onPress: () => unknown; testID: string };

export function GetStartedButton({ isAvailable, onPress, testID }: GetStartedButtonProps) {
  const alone = useOneAtATime();
  return (
    <ButtonsContainer>
      {isAvailable ? null : (
        <Disclaimer color="contentPrimary" testID={`${testID}-unavailable`}>
          {templateTs1('vantuToVantuLandingUnavailable')}
        </Disclaimer>
      )}
      <PrimaryButton
        disabled={!isAvailable}
        onPress={() => alone(onPress)}
        analytics={['VantuToVantuLandingButton']}
        testID={testID}
      >
        {templateTs1('vantuToVantuLandingButton')}
      </PrimaryButton>
    </ButtonsContainer>
  );
}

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
