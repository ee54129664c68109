/*
 * Greets a visitor who arrives from a partner and starts the proof of their phone number.
 * useCheckoutVisit holds the state and the actions; this screen only turns them into texts, a
 * button and an alert. A failed visit both disables the button and opens CheckoutAlert, whose
 * button is then the way back to the partner.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { AgreementToTerms } from '@/components/onboarding/auth/AgreementToTerms';
import {
  OnboardingValuePropRow,
  valuePropOf,
} from '@/components/onboarding/decisionPages/OnboardingValuePropRow';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectTamloEcomCREWLINECrossSellMode } from '@/domain/wallet/tamloSlice';
import { CheckoutAlert } from '../CheckoutAlert';
import { useCheckoutVisit } from './useCheckoutVisit';
import '../strings';

/** Greets whom a partner hands over: a shopper from its checkout, or a colleague from the workplace product. */
export function WalletEcomOnboardingLandingScreen() {
  // The number is an empty string until the partner's answer is in, and stays empty where the
  // partner knows none. isBusy covers that wait too, so the button can't be used before the number
  // is settled. goOn takes an optional number as its first argument, which is why the button calls
  // it through an arrow: handed over directly, it would take the press event for a number.
  const { phoneNumber, goOn, isBusy, hasFailed } = useCheckoutVisit();
  // Only the title depends on this. The subtitle follows the number: one that ends in 4567 shows
  // just those four digits, and an empty one gives the text without a number.
  const isCrewline = useAppSelector(selectTamloEcomCREWLINECrossSellMode) === true;
  return (
    <>
      <ModularInterstitial
        product="Wallet"
        Icon={<LargeIcon name="WalletTamloLogoTile" />}
        Header={
          <Headline
            size="small"
            title={templateTs1(
              isCrewline ? 'checkoutLandingTitleForColleagues' : 'checkoutLandingTitle',
            )}
            subtitle={
              phoneNumber
                ? templateTs1('checkoutLandingTextWithNumber', { lastFour: phoneNumber.slice(-4) })
                : templateTs1('checkoutLandingText')
            }
            testID="wallet-ecom-landing-headline"
          />
        }
        Body={
          <Box marginTop="l" marginHorizontal="m">
            <OnboardingValuePropRow
              valueProps={[
                valuePropOf('CardCard', templateTs1('checkoutLandingCards')),
                valuePropOf('GenericShieldLock', templateTs1('checkoutLandingVault')),
                valuePropOf('GenericRewardsBadge', templateTs1('checkoutLandingPoints')),
              ]}
            />
          </Box>
        }
        Footer={
          <ButtonsContainer>
            <Box marginHorizontal="m">
              <AgreementToTerms product="Wallet" />
            </Box>
            <PrimaryButton
              loading={isBusy}
              disabled={hasFailed}
              onPress={() => goOn()}
              analytics={['WalletEcomLandingButton']}
              testID="wallet-ecom-landing"
            >
              {templateTs1('continue')}
            </PrimaryButton>
          </ButtonsContainer>
        }
        testID="wallet-ecom-landing-screen"
      />
      <CheckoutAlert isVisible={hasFailed} />
    </>
  );
}
