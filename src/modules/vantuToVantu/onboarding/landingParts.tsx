import { StackActions, useNavigation } from '@react-navigation/native';
import { BodyDisclaimer, DisclaimerText } from 'vantu-ui/molecules/disclaimers';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { CampaignDisclaimer } from '@/components/points/CampaignDisclaimer';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import {
  selectUserEnabledAndOnboardedForVantuToVantuSend,
  selectUserEnabledForVantuToVantuSend,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import { useBankingPermissions } from '@/domain/bankingUser/useBankingPermissions';
import type { CampaignDisclaimerPart } from '@/domain/points/endpoints';
import { useIsContactSyncingEnabled } from '../contacts/contactsAccess';
import { useCompleteVantuToVantuOnboarding } from './useCompleteOnboarding';
import { useGetVantuToVantuPromoTag } from './useGetVantuToVantuPromoTag';
import '@/core/layout/strings';
import './strings';

/** Offers lead to a landing whether or not the customer may pay people, or does so already. */
export function useLanding(logNamespace: string) {
  const navigation = useNavigation();
  const { flags } = useBankingFeaturesAvailability();
  const isEnabled = useAppSelector(selectUserEnabledForVantuToVantuSend);
  const isOnboarded = useAppSelector(selectUserEnabledAndOnboardedForVantuToVantuSend);
  const isContactSyncingEnabled = useIsContactSyncingEnabled();
  const completeOnboarding = useCompleteVantuToVantuOnboarding(logNamespace);
  const { getCashControlPromoTag } = useGetVantuToVantuPromoTag();
  const isAvailable = isEnabled && isBankingFeatureAvailable(flags.VANTU_TO_VANTU);
  const openSearch = () => navigation.dispatch(StackActions.replace('VantuToVantuRecipientSearch'));
  return {
    isAvailable,
    asksForContacts: isAvailable && isContactSyncingEnabled && !isOnboarded,
    promo: getCashControlPromoTag()?.interstitialDetails,
    finish: isOnboarded ? openSearch : completeOnboarding,
  };
}

type GetStartedButtonProps = { isAvailable: boolean; onPress: () => unknown; testID: string };

export function GetStartedButton({ isAvailable, onPress, testID }: GetStartedButtonProps) {
  const alone = useOneAtATime();
  const { isKnown, hasFailed, retry } = useBankingPermissions();
  const isRefused = isKnown && !isAvailable;
  return (
    <ButtonsContainer>
      {isRefused || hasFailed ? (
        <Disclaimer color="contentPrimary" testID={`${testID}-unavailable`}>
          {templateTs1(hasFailed ? 'vantuToVantuLandingFailed' : 'vantuToVantuLandingUnavailable')}
        </Disclaimer>
      ) : null}
      <PrimaryButton
        disabled={isRefused}
        loading={!isKnown && !hasFailed}
        onPress={() => alone(hasFailed ? retry : onPress)}
        analytics={[hasFailed ? 'VantuToVantuLandingRetry' : 'VantuToVantuLandingButton']}
        testID={testID}
      >
        {templateTs1(hasFailed ? 'loadFailedRetry' : 'vantuToVantuLandingButton')}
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
    <CampaignDisclaimer
      disclaimer={promoDisclaimer}
      event="CashControlFooterDisclaimerLink"
      testID={`${testID}-bonus-disclaimer`}
    />
  </BodyDisclaimer>
);
