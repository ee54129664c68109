import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { BankingStep } from '@/components/onboarding/banking/BankingStep';
import { OnboardingTermsAndConditions } from '@/components/onboarding/terms/OnboardingTermsAndConditions';
import { AddressCollectionCell } from '@/core/forms/addressEntry/AddressCollectionCell';
import {
  AddressCheckDialogs,
  AddressCheckFailure,
} from '@/core/forms/addressEntry/AddressConfirmation';
import { selectDDAPartnerBank } from '@/core/onboarding/onboardingSelectors';
import { TC_ECBSV_NAME } from '@/core/products/termsAndConditions';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetDDATermsAndConditions } from '@/domain/crossSell/checkingTerms';
import '@/components/onboarding/banking/strings';
import './strings';
import { useApplyWithAddress } from './useApplyWithAddress';

const TEST_ID = 'cross-sell-banking-mailing-address';

/** The one question to a customer whose identity is on file: where their card goes. */
export function CrossSellBankingMailingAddressScreen() {
  const { address, setAddress, validation, check, isVerifying, submit } = useApplyWithAddress();
  const terms = useGetDDATermsAndConditions();
  const partnerBank = useAppSelector(selectDDAPartnerBank);
  const buttonText = templateTs1('crossSellMailingAddressButton');
  return (
    <>
      <BankingStep
        title={templateTs1('crossSellMailingAddressTitle')}
        subtitle={templateTs1('crossSellMailingAddressSubtitle')}
        buttonText={buttonText}
        analyticsKey="CrossSellBankingMailingAddressSubmitButton"
        isReady={address !== undefined && (terms.areRead || terms.isLoading)}
        isWaiting={terms.isLoading}
        isBusy={isVerifying}
        onSubmit={submit}
        testID={TEST_ID}
      >
        <Box gap="m">
          <AddressCollectionCell
            label={templateTs1('addressCollectionMailingLabel')}
            initialAddressValue={address}
            allowPOBoxes
            onConfirm={setAddress}
            disabled={isVerifying}
            product="Cash"
            testID={`${TEST_ID}-cell`}
          />
          <AddressCheckFailure failure={check.failure} testID={TEST_ID} />
          {terms.areRead ? (
            <OnboardingTermsAndConditions
              termsAndConditions={terms.termsAndConditions.filter(
                ({ name }) => name !== TC_ECBSV_NAME,
              )}
              ecbsvRequired={terms.termsAndConditions.some(({ name }) => name === TC_ECBSV_NAME)}
              ctaText={buttonText}
              partnerBank={partnerBank}
            />
          ) : null}
          {terms.areRead || terms.isLoading ? null : (
            <Button
              variant="tertiary"
              color="productCash"
              analytics={['CrossSellBankingReadTermsAgain']}
              onPress={terms.readAgain}
              testID={`${TEST_ID}-read-terms-again`}
            >
              {templateTs1('crossSellReadTermsAgain')}
            </Button>
          )}
        </Box>
      </BankingStep>
      <AddressCheckDialogs {...check} validation={validation} product="Cash" testID={TEST_ID} />
    </>
  );
}
