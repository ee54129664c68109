import { useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { CashControlPointsBanner } from '@/components/CashControlPointsBanner';
import { useLoader } from '@/core/loader/useLoader';
import { config } from '@/core/settings/config';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectBankingUserIsGlobalTransferOnboardingCompleted } from '@/domain/bankingUser/bankingUserSelectors';
import { useGetCashControlItemPromoTag } from '@/domain/cashControl/cashControlPromos';
import {
  type OnboardingFailure,
  useCompleteGlobalTransferOnboarding,
} from '@/domain/globalTransfer/useCompleteGlobalTransferOnboarding';
import type { GlobalTransferNavigation } from '../routes';
import '../strings';

const TEST_ID = 'global-transfer-ftux';
const IMAGE_SIDE = 180;

const BULLETS = [
  { id: 'ways', icon: 'CashControlGlobalTransfer', title: 'globalTransferFTUXWaysText' },
  { id: 'price', icon: 'GenericFeeCircle', title: 'globalTransferFTUXPriceText' },
  { id: 'track', icon: 'GenericCheckCircle', title: 'globalTransferFTUXTrackText' },
] as const;

const FAILURES: Record<OnboardingFailure, string> = {
  ProfilePhoneNumberNotFound: 'globalTransferFTUXNoPhoneText',
  MissingAddressError: 'globalTransferFTUXNoAddressText',
  AddressFormatError: 'globalTransferFTUXWrongAddressText',
  PollingError: 'globalTransferFTUXSlowText',
  Other: 'globalTransferFTUXFailedText',
};

/** Introduces transfers abroad, and makes newcomers known to who carries them out. */
export function GlobalTransferFTUXScreen() {
  const dispatch = useAppDispatch();
  const { replace } = useNavigation<GlobalTransferNavigation>();
  const isKnown = useAppSelector(selectBankingUserIsGlobalTransferOnboardingCompleted);
  const { getItemPromoTagById } = useGetCashControlItemPromoTag();
  const promotion =
    getItemPromoTagById('global-transfer-item')?.interstitialDetails.promoBannerText;
  const start = () => replace('GlobalTransferCountrySelectScreen');
  const onboarding = useCompleteGlobalTransferOnboarding({
    onOnboardingCompleted: start,
    onOnboardingFailed: (failure) =>
      dispatch(
        showErrorModal({
          headerText: templateTs1('globalTransferFTUXFailedHeader'),
          subheaderText: templateTs1(FAILURES[failure]),
          product: 'Cash',
        }),
      ),
  });
  const isLoading = onboarding.isGlobalTransferOnboardingLoading;
  useLoader({
    isLoading,
    loadingText: { title: templateTs1('globalTransferFTUXLoadingText') },
  });
  return (
    <ModularInterstitial
      product="Cash"
      HeaderIllustration={
        <Box alignItems="center" aria-hidden>
          <ThemedImage
            source={require('../../../../assets/images/onboarding/globalTransfer.webp')}
            width={IMAGE_SIDE}
            height={IMAGE_SIDE}
          />
        </Box>
      }
      Header={
        <Headline
          size="large"
          title={templateTs1('globalTransferFTUXTitle')}
          subtitle={templateTs1('globalTransferFTUXSubtitle')}
          testID={`${TEST_ID}-headline`}
        />
      }
      Body={
        <>
          {promotion ? (
            <CashControlPointsBanner text={promotion} testID={`${TEST_ID}-points`} />
          ) : null}
          <BulletPlatter
            items={BULLETS.map(({ id, icon, title }) => ({
              id,
              icon: { name: icon },
              title: templateTs1(title),
              testID: `${TEST_ID}-${id}`,
            }))}
          />
        </>
      }
      Disclaimer={
        <Disclaimer testID={TEST_ID}>
          {templateTs1('globalTransferFTUXDisclaimer')}
          <InlineLink
            color="contentTertiary"
            onPress={() =>
              openUrlInBrowser(config.GLOBAL_TRANSFER_REMVIRA_TERMS_AND_CONDITIONS_URL)
            }
            analytics={['GlobalTransferFTUXTermsLink']}
            testID={`${TEST_ID}-terms`}
          >
            {templateTs1('globalTransferFTUXDisclaimerLink')}
          </InlineLink>
          {templateTs1('period')}
        </Disclaimer>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            disabled={isLoading}
            onPress={isKnown ? start : onboarding.executeGlobalTransferOnboarding}
            analytics={['GlobalTransferFTUXStart']}
            testID={TEST_ID}
          >
            {templateTs1('globalTransferFTUXButton')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
