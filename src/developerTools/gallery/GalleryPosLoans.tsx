import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { PosLoanInStoreApprovalPresentation } from '@/components/posLoan/inStore/PosLoanInStoreApprovalPresentation';
import { PosLoanInStoreBarcodePresentation } from '@/components/posLoan/inStore/PosLoanInStoreBarcodePresentation';
import { PosLoanInStoreLoanAmountPresentation } from '@/components/posLoan/inStore/PosLoanInStoreLoanAmountPresentation';
import { CheckoutReadyPage } from '@/components/posLoan/offers/CheckoutReadyPage';
import { PosLoanOnboardingOfferSelectionPresentation } from '@/components/posLoan/offers/PosLoanOnboardingOfferSelectionPresentation';
import { PosLoanReviewPresentation } from '@/components/posLoan/offers/PosLoanReviewPresentation';
import { PosLoanSelectAddressScreen } from '@/components/posLoan/payment/LoanCardAddressPages';
import { IncomeCheckPage } from '@/components/posLoan/prequal/IncomeCheckPage';
import { PosLoanIncomeCheckLearnMoreScreen } from '@/components/posLoan/prequal/PosLoanIncomeCheckLearnMoreScreen';
import { PosLoanPrequalPurchasePowerPresentation } from '@/components/posLoan/prequal/PosLoanPrequalPurchasePowerPresentation';
import { PosLoanPrequalSuccessPresentation } from '@/components/posLoan/prequal/PosLoanPrequalSuccessPresentation';
import { PosLoanOnboardingPreQualifiedOfferReviewPresentation } from '@/components/posLoan/prequal/PreQualifiedOfferReviewPage';
import { PrequalOffers } from '@/components/posLoan/prequal/PrequalOffers';
import { PosLoanKYCReviewScreenTemplate } from '@/components/posLoan/review/PosLoanKYCReviewScreenTemplate';
import { PosLoanOnboardingExistingUserPresentation } from '@/components/posLoan/review/PosLoanOnboardingExistingUserPresentation';
import { PosLoanOnboardingTermsAndConditions } from '@/components/posLoan/review/terms';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import type { PosLoanOffer, PosLoanTerms } from '@/domain/posLoan/endpoints';
import type { PosLoanEditableFlags, PosLoanReviewForm } from '@/domain/posLoan/posLoanReviewForm';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import {
  ACCOUNT_DISCLOSURE,
  BILLING_DISPUTES,
  LOAN_AUTO_PAY_AGREEMENT,
  PRIVACY_POLICY,
  TRUTH_IN_LENDING,
  USER_TERMS,
} from '@/domain/posLoan/termsDocuments';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { PosLoanEndingScreen } from '@/modules/onboardPosLoan/outcomes/PosLoanEndingScreen';
import {
  PosLoanDebitCardAddressVerificationScreen,
  PosLoanEditDebitCardAddressScreen,
} from '@/modules/onboardPosLoan/payment/cardAddressScreens';
import { PosLoanOutcomeScreen } from '@/modules/onboardPosLoanInApp/outcomes/PosLoanOutcomeScreen';
import { OfferTile } from '@/modules/onboardPosLoanInApp/prequal/OfferTile';
import { PosLoanPrequalCategorySuccessPresentation } from '@/modules/onboardPosLoanInApp/prequal/PosLoanPrequalCategorySuccessPresentation';
import { PosLoanPrequalDiscoverScreen } from '@/modules/onboardPosLoanInApp/prequal/PosLoanPrequalDiscoverScreen';
import { GalleryPage } from './GalleryPage';

const TERMS: PosLoanTerms = {
  links: Object.fromEntries(
    [
      PRIVACY_POLICY,
      USER_TERMS,
      ACCOUNT_DISCLOSURE,
      BILLING_DISPUTES,
      LOAN_AUTO_PAY_AGREEMENT,
      TRUTH_IN_LENDING,
    ].map((name) => [name, `https://lender.example/${name}`]),
  ),
  inline_agreement_data: [],
};

const makeOffer = (
  number_of_payments: number,
  periodic_payment_amount: number,
  total_interest_amount: number,
  more?: Partial<PosLoanOffer>,
): PosLoanOffer => ({
  offer_id: `offer.${number_of_payments}`,
  apr: 12.99,
  cadence: 'MONTHLY',
  rank_order: -number_of_payments,
  loan_principal_amount: 600,
  total_interest_amount,
  total_amount: 600 + total_interest_amount,
  number_of_payments,
  periodic_payment_amount,
  down_payment_amount: 0,
  allowed_payment_methods: ['POCKET', 'ACH', 'DEBIT'],
  schedule: Array.from({ length: number_of_payments }, () => ({
    due_date: '2026-07-15',
    amount_due: periodic_payment_amount,
  })),
  ...more,
});

const OFFERS = [
  makeOffer(18, 36.87, 63.65),
  makeOffer(12, 53.59, 43.11),
  makeOffer(6, 103.84, 23.01),
];

const ACCOUNT = new PocketTransferAccount({
  pocket_id: 'pocket.sample',
  name: 'Spending',
  type: 'Spending',
  is_default: true,
  available_balance: 500,
  balance: 500,
  context_user_relation: 'OWNER',
  members: [],
  active_features: ['transfer_out'],
});

const APPLICANT: PosLoanReviewForm = {
  firstName: 'Nadia',
  lastName: 'Sample',
  dateOfBirth: '04/12/1990',
  ssnOrItin: '000-00-1234',
  email: 'nadia@tamlo.example',
  homeAddress: {
    addressLine1: '12 Orchard Street',
    city: 'Springfield',
    state: 'IL',
    postalCode: '62701',
  },
};

const FIXED: PosLoanEditableFlags = {
  firstNameEditable: false,
  lastNameEditable: false,
  dateOfBirthEditable: false,
  ssnOrItinEditable: false,
  emailEditable: false,
  homeAddressEditable: false,
};

const doNothing = () => {};

const Review = ({ downPayment = 0 }) => (
  <PosLoanReviewPresentation
    offer={{ ...OFFERS[0], down_payment_amount: downPayment } as PosLoanOffer}
    loanAmount={600}
    account={ACCOUNT}
    tcs={TERMS}
    onChangeAccount={doNothing}
    onSubmit={doNothing}
  />
);

const Identity = ({ isReturning = false }) => (
  <PosLoanKYCReviewScreenTemplate
    prefillData={APPLICANT}
    editableInputFlags={{
      ...FIXED,
      dateOfBirthEditable: isReturning,
      ssnOrItinEditable: isReturning,
    }}
    editableStatus={isReturning ? 'PARTIALLY_EDITABLE' : 'UNEDITABLE'}
    termsAndConditionDocs={TERMS}
    is4SubmitTCsExist={isReturning}
    onSubmit={doNothing}
    onEditAddressPress={doNothing}
    onNeedChangesPress={doNothing}
    buttonText="Agree and continue"
    buttonLoading={false}
    buttonAnalytics="OrganicApplicationReviewButton"
    testID="review-screen-organic"
  />
);

const KnownCustomer = ({ hasFourDocuments = false }) => (
  <PosLoanOnboardingExistingUserPresentation handleSubmit={doNothing} testID="known-customer">
    <PosLoanOnboardingTermsAndConditions
      termsAndConditions={TERMS}
      submitButtonText="Agree and continue"
      is4SubmitTCsExist={hasFourDocuments}
    />
  </PosLoanOnboardingExistingUserPresentation>
);

function LoanAmount() {
  const [loanAmount, setLoanAmount] = useState(0);
  return (
    <PosLoanInStoreLoanAmountPresentation
      loanAmount={loanAmount}
      onLoanAmountChange={setLoanAmount}
      onPress={doNothing}
      buttonText="Continue"
    />
  );
}

const LENDER_TAKES_MS = 2000;

/** Offers for another amount come after a moment, as from the lender. */
function useSampleOffers(preQualifiedAmount: number, preQualifiedMinAmount: number) {
  const [financeAmount, setFinanceAmount] = useState(Math.min(600, preQualifiedAmount));
  const [isLoading, setIsLoading] = useState(false);
  return {
    financeAmount,
    preQualifiedAmount,
    preQualifiedMinAmount,
    offers: OFFERS,
    isLoading,
    hasFailed: false,
    onRequestedAmountChange(amount: number) {
      setIsLoading(true);
      setTimeout(() => {
        setFinanceAmount(amount);
        setIsLoading(false);
      }, LENDER_TAKES_MS);
    },
  };
}

const PrequalItem = () => (
  <PosLoanPrequalSuccessPresentation {...useSampleOffers(500, 100)} onContinue={doNothing} />
);

const PrequalDetails = () => (
  <PosLoanOnboardingPreQualifiedOfferReviewPresentation {...useSampleOffers(2000, 100)} />
);

const PrequalReview = () => (
  <ScrollLayout>
    <PrequalOffers {...useSampleOffers(2000, 500)} Example={OfferTile} testID="prequal-review" />
  </ScrollLayout>
);

const CardStack =
  createNativeStackNavigator<
    Pick<
      PosLoanOnboardingScreens,
      | 'PosLoanDebitCardAddressVerificationScreen'
      | 'PosLoanEditDebitCardAddressScreen'
      | 'PosLoanSelectAddressScreen'
    >
  >();

const CardAddress = () => (
  <CardStack.Navigator screenOptions={{ header: baseNavigationHeaderOptions }}>
    <CardStack.Screen
      name="PosLoanDebitCardAddressVerificationScreen"
      component={PosLoanDebitCardAddressVerificationScreen}
    />
    <CardStack.Screen
      name="PosLoanEditDebitCardAddressScreen"
      component={PosLoanEditDebitCardAddressScreen}
    />
    <CardStack.Screen name="PosLoanSelectAddressScreen" component={PosLoanSelectAddressScreen} />
  </CardStack.Navigator>
);

type EndingName = Parameters<typeof PosLoanEndingScreen>[0]['route']['name'];
const Ending = ({ name }: { name: EndingName }) => (
  <PosLoanEndingScreen route={{ key: name, name, params: undefined }} />
);

/** Each page of an application for a loan, in the state that its name tells. */
const PAGES: Record<string, ComponentType> = {
  'Checkout ready': () => <CheckoutReadyPage onContinue={doNothing} />,
  'Known customer': () => <KnownCustomer />,
  'Known customer, four documents': () => <KnownCustomer hasFourDocuments />,
  'Identity on file': () => <Identity />,
  'Identity of a returning borrower': () => <Identity isReturning />,
  Offers: () => (
    <PosLoanOnboardingOfferSelectionPresentation
      offers={OFFERS}
      amount={600}
      isLoading={false}
      onSubmit={doNothing}
    />
  ),
  Review: () => <Review />,
  'Review with a down payment': () => <Review downPayment={10} />,
  'Card address at a partner': CardAddress,
  'In store: amount': LoanAmount,
  'In store: approved': () => (
    <PosLoanInStoreApprovalPresentation posLoanAmount={250} tax={50} onContinue={doNothing} />
  ),
  'In store: barcode': () => (
    <PosLoanInStoreBarcodePresentation
      barcodeValue="123456789012345678"
      amount={500}
      expiration="2030-01-31"
      onGoBackPress={doNothing}
    />
  ),
  'Spending power: invitation': PosLoanPrequalDiscoverScreen,
  'Spending power': () => (
    <PosLoanPrequalPurchasePowerPresentation spendingPower={1000} onShop={doNothing} />
  ),
  'Spending power: offers': PrequalItem,
  'Spending power: offers in detail': PrequalReview,
  'Spending power: offers for an amount': PrequalDetails,
  'Spending power: income': () => (
    <IncomeCheckPage onContinue={doNothing} onLearnMore={doNothing} />
  ),
  'Spending power: what counts as income': PosLoanIncomeCheckLearnMoreScreen,
  'Spending power: categories': () => (
    <PosLoanPrequalCategorySuccessPresentation
      preQualifiedAmount={500.23}
      onPressExploreOptions={doNothing}
      onPressStartShopping={doNothing}
    />
  ),
  'Denied at a partner': () => <Ending name="PosLoanOnboardingApplicationDeniedScreen" />,
  'Denied, with a credit score': () => (
    <Ending name="PosLoanOnboardingApplicationDeclinedCreditScoreCrossSellScreen" />
  ),
  'Denied in the app': () => {
    const name = 'PosLoanOnboardingApplicationDeniedScreen';
    return <PosLoanOutcomeScreen route={{ key: name, name, params: undefined }} />;
  },
};

const Stack = createNativeStackNavigator<Record<string, undefined>>();

export const GalleryPosLoans = () => (
  <GalleryPage label="Loans at a store">
    <Stack.Navigator screenOptions={{ header: baseNavigationHeaderOptions }}>
      <Stack.Screen name="Pages">
        {({ navigation }) => (
          <ScrollLayout>
            {Object.keys(PAGES).map((name) => (
              <Button key={name} onPress={() => navigation.navigate(name)} testID={name}>
                {name}
              </Button>
            ))}
          </ScrollLayout>
        )}
      </Stack.Screen>
      {Object.entries(PAGES).map(([name, Page]) => (
        <Stack.Screen key={name} name={name} component={Page} />
      ))}
    </Stack.Navigator>
  </GalleryPage>
);
