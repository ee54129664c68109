import { ButtonsContainer } from 'vantu-ui/organisms/interstitial/footer/ButtonsContainer';
import { Disclaimer } from 'vantu-ui/organisms/interstitial/footer/Disclaimer';
import { PrimaryButton } from 'vantu-ui/organisms/interstitial/footer/PrimaryButton';
import { templateTs1 } from '@/core/strings/templateTs1';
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
