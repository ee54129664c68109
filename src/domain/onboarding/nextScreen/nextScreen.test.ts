/*
 * Pins down which screen follows from which data, across the deciders for applications, core
 * identity pages, loans and sign-in. Nearly all cases are pure calls: a fixture starts out
 * complete, one thing is taken away or changed, and the route's name shows which rule answered.
 * The last test differs, as it runs against a real store, because going back over visited pages
 * depends on state kept between calls. Its steps build on each other and can't be reordered.
 */
import type {
  OnboardingApplication,
  OnboardingPerson,
} from '@/core/onboarding/OnboardingApplication';
import {
  moveVisitedPagesPositionBack,
  updateOnboardingFrontDoorVisited,
} from '@/core/onboarding/onboardingSlice';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { WhoAmIStatus } from '../endpoints';
import {
  determineCreditBuilderApplicationState,
  determineDDACrossSellKYCState,
  determineOnboardingStateFromApplicationStatus,
} from './applicationScreens';
import { determineNextCoreKYCPage } from './coreKyc';
import { determineState, shouldLoadExistingApplication } from './determineState';
import type { DetermineStateData } from './determineStateData';
import { determineUserState } from './determineUserState';
import { determinePosLoanOnboardingState } from './posLoanScreens';

const home = {
  address1: '1 Elm St',
  city: 'Springdale',
  state: 'AR',
  postal_code: '72764',
  country_code: 'USA',
};
/**
 * Nothing is missing here, so a started application with this person reaches the review. A test
 * that removes one field therefore knows which step must answer.
 */
const complete: OnboardingPerson = {
  person_id: 'p',
  first_name: 'Nadia',
  last_name: 'Newman',
  email: 'n@example.com',
  phone_number: '+12125550100',
  address: home,
  mailing_address: home,
  dob: '1990-01-31',
  ssn: '123454321',
};
/**
 * Overrides are spread last, so passing undefined blanks a field of the complete person. The
 * second argument is applied to the whole application and can replace the status too.
 */
const started = (
  person: Partial<OnboardingPerson> = {},
  application: Partial<OnboardingApplication> = {},
): OnboardingApplication => ({
  application_id: 'a',
  status: 'APPLICATION_STARTED',
  last_updated: '',
  people: [{ ...complete, ...person }],
  ...application,
});
const profile = { first_name: 'Nadia', last_name: 'Newman', email: 'n@example.com' };

// The rows follow the order of the steps. The one lacking both email and date of birth expects the
// email screen, which shows that the earlier step wins. A last name of one blank counts as
// missing.
test.each([
  [{}, 'OrganicApplicationReviewScreen'],
  [{ phone_number: undefined }, 'StartPhonePasswordlessOnboardingScreen'],
  [{ last_name: ' ' }, 'FirstLastNameScreen'],
  [{ email: undefined, dob: undefined }, 'EmailScreen'],
  [{ address: undefined }, 'OnboardingHomeAddressSearchScreen'],
  [{ mailing_address: undefined }, 'OnboardingMailingAddressSearchScreen'],
  [{ ssn: undefined }, 'IdentityScreen'],
])('a started application that lacks %j goes on with %s', (person, name) => {
  expect(determineState({ application: started(person) })).toMatchObject({ name });
});

// The application lacks the address while the profile has it. The missing second line has to
// arrive as an empty string, and editMode as false, since this is a first look and not a
// correction.
test('a home address that the profile knows is shown for a look, not searched', () => {
  const profileUserOnboarding = {
    home_address: home,
  } as DetermineStateData['profileUserOnboarding'];
  expect(
    determineState({ application: started({ address: undefined }), profileUserOnboarding }),
  ).toMatchObject({
    name: 'OnboardingEditHomeAddressScreen',
    params: { editMode: false, address: { addressLine1: '1 Elm St', addressLine2: '' } },
  });
});

// The status alone decides here; the person is complete in each row. VERIFY_PII_REQUIRED without a
// list of fields has nothing to ask for and ends on the unexpected screen, in contrast to the next
// test.
test.each([
  ['APPLICATION_DENIED', 'ApplicationDeniedScreen'],
  ['APPLICATION_PENDING', 'OrganicApplicationReviewScreen'],
  ['APPLICATION_DOCUMENT_REVIEW_SUBMITTED', 'ManualReviewRequiredScreen'],
  ['APPLICATION_VERIFY_PII_REQUIRED', 'UnexpectedApplicationStateScreen'],
  ['APPLICATION_DOCUMENT_REVIEW_REQUIRED', 'OnboardingStartApplicationScreen'],
] as const)('an application in %s leads to %s', (status, name) => {
  const application = started({}, { status });
  expect(determineOnboardingStateFromApplicationStatus({ application })).toMatchObject({ name });
});

test('the first of the details asked for once more is asked for', () => {
  // With 'tin' before 'dob' in the list, 'tin' becomes the step-up type, so the order of the list
  // matters and not just its content.
  const application = started(
    {},
    { status: 'APPLICATION_VERIFY_PII_REQUIRED', step_up_data: { pii_fields: ['tin', 'dob'] } },
  );
  expect(determineState({ application })).toEqual({
    name: 'VerifyPiiStepupScreen',
    params: { stepUpType: 'tin' },
  });
});

test('each product and partner ends on its own pages', () => {
  // One denied application is reused with different partners and deciders, so the differing
  // screens can't come from the application itself.
  const denied = started({}, { status: 'APPLICATION_DENIED' });
  expect(determineState({ application: denied, partner: 'GROVANE_RETAIL' })).toEqual({
    name: 'OnboardingActivateCardSetPin',
  });
  expect(determineState({ application: denied, partner: 'GROVANE_MONEY_SERVICES' })).toEqual({
    name: 'QuilletOnboardingApplicationDeniedScreen',
  });
  const approved = started({}, { status: 'APPLICATION_APPROVED' });
  expect(determineState({ application: approved, partner: 'GROVANE_MONEY_SERVICES' })).toEqual({
    name: 'QuilletOnboardingAwaitFundingScreen',
  });
  // The same complete application without a partner ends on OrganicApplicationReviewScreen, as the
  // first table shows.
  expect(determineState({ application: started(), partner: 'ORRIN' })).toEqual({
    name: 'PartnerApplicationReviewScreen',
  });
  expect(determineDDACrossSellKYCState({ application: denied })).toEqual({
    name: 'TamloDDACrossSellApplicationDeniedScreen',
  });
  const builder = { product_type: 'vantu_credit_builder' } as const;
  // Both fields are missing at first and the identity screen answers. With only the email missing
  // the review follows, so the credit builder doesn't hold a customer up for an email.
  const missing = { email: undefined, ssn: undefined };
  expect(determineCreditBuilderApplicationState(started(missing, builder))).toEqual({
    name: 'IdentityScreen',
  });
  expect(determineCreditBuilderApplicationState(started({ email: undefined }, builder))).toEqual({
    name: 'CreditBuilderReviewScreen',
  });
  // Without a tax id only the card from a store goes on.
  const retail = { application: started({ ssn: undefined }), isSsnOptional: true };
  expect(determineState({ ...retail, partner: 'GROVANE_RETAIL' })).toEqual({
    name: 'OrganicApplicationReviewScreen',
  });
});

test('whoever began a checking account on its own pages goes on there', () => {
  const own = { hasOwnApplications: true, application: started({ address: undefined }) };
  const banking = { ...own, productIntent: 'vantu_banking' } as const;
  // Returns the pages stacked inside the banking route, with the shared prefix cut off:
  // 'OnboardBankingName' becomes 'Name'. The inner expectation fails first if the route leads
  // somewhere else, before the nested state is read.
  const pagesOf = (application: OnboardingApplication, data: DetermineStateData = {}) => {
    const { name, params } = determineState({ ...banking, ...data, application });
    expect(name).toBe('OnboardBanking');
    const { routes } = (params as { state: { routes: { name: string }[] } }).state;
    return routes.map((page) => page.name.replace(name, ''));
  };
  // Without a home address the stack stops at the contact page; with everything filled in it goes
  // on to the identity page.
  expect(pagesOf(own.application)).toEqual(['Name', 'ContactInfo']);
  expect(pagesOf(started())).toEqual(['Name', 'ContactInfo', 'Identity']);
  expect(pagesOf(started({}, { status: 'APPLICATION_DENIED' }))).toEqual([
    'Name',
    'ApplicationDenied',
  ]);
  const approved = started({}, { status: 'APPLICATION_APPROVED' });
  // An approved applicant who already has a passcode is asked to enter it.
  expect(pagesOf(approved, { checkingApplicant: { hasPasscode: true } })).toEqual([
    'Name',
    'EnterPasscode',
  ]);
  // The same missing address leads to the shared search screen as soon as a partner is set or
  // products have no applications of their own. Both conditions are needed for the banking pages.
  const search = { name: 'OnboardingHomeAddressSearchScreen' };
  expect(determineState({ ...banking, partner: 'ORRIN' })).toEqual(search);
  expect(determineState({ ...banking, hasOwnApplications: false })).toEqual(search);
});

/**
 * The user is verified because the STARTED row depends on it: an unverified one would fall through
 * to the application.
 */
const loan = { pos_loan_id: 'l', verified_user: true };

// The two ACCEPTED rows differ only in the partner, which separates the barcode at the till from
// the online checkout. The FACTA row gives no case, and so expects the screen that asks for a
// phone number.
test.each([
  ['ACCEPTED', 'GROVANE_SHOPPER_LOAN_INSTORE', 'PosLoanInStoreBarcodeScreen'],
  ['ACCEPTED', 'GROVANE_SHOPPER_POS_LOAN', 'PosLoanOnboardingCheckoutReadyScreen'],
  ['STARTED', 'GROVANE_SHOPPER_POS_LOAN_PREQUAL', 'PosLoanOnboardingExistingUserScreen'],
  ['FACTA', undefined, 'PosLoanOnboardingFactaPhoneNumberScreen'],
  ['INCOME_VERIFICATION', 'GROVANE_SHOPPER_POS_LOAN', 'PosLoanPrequalIncomeCheckScreen'],
] as const)('a loan in %s from %s leads to %s', (state, partner, screen) => {
  expect(determineState({ partner, posLoan: { ...loan, state, partner } })).toEqual({
    name: 'OnboardingPosLoanStack',
    params: { screen, params: undefined },
  });
});

// No loan is passed, so the application alone decides. The review can only come from the readiness
// check, which must therefore accept a loan application without a mailing address; leaving out the
// step alone would end on the unexpected screen.
test('a loan needs no mailing address', () => {
  const application = started({ mailing_address: undefined }, { product_type: 'vantu_pos_loan' });
  expect(determinePosLoanOnboardingState(application)).toEqual({
    name: 'OrganicApplicationReviewScreen',
  });
});

const applied = (status: WhoAmIStatus) => ({
  products: { demand_deposit_accounts: { status, has_app_access: false, application_id: 'a' } },
});

// Each row reaches a different entry or branch of the sign-in list. The denied customer with a
// complete application goes to the review, as the application is consulted and no new one begun.
// The Tessel row has a started application but no driver's mark in the tab, so it starts by the
// partner.
test.each<[DetermineStateData, string]>([
  [
    { whoAmI: applied(WhoAmIStatus.Denied), application: started() },
    'OrganicApplicationReviewScreen',
  ],
  [{}, 'OnboardingStartApplicationScreen'],
  [{ frontDoorEnabled: true }, 'FirstLastNameScreen'],
  [{ frontDoorEnabled: true, whoAmI: applied(WhoAmIStatus.OnboardingComplete) }, 'OnboardBanking'],
  [{ productIntent: 'vantu_wallet', tamloEntryPoint: 'ecom' }, 'OnboardingWalletStack'],
  [
    { productIntent: 'vantu_wallet', tamloEntryPoint: 'organic', tamloV2EntryPoint: 'organic' },
    'OnboardingWalletStack',
  ],
  [
    { partner: 'GROVANE_MONEY_SERVICES', whoAmI: applied(WhoAmIStatus.Denied) },
    'ApplicationDeniedScreen',
  ],
  [
    { partner: 'GROVANE_TESSEL', application: started() },
    'OnboardingStartPartnerApplicationScreen',
  ],
  [{ partner: 'GROVANE_SHOPPER_POS_LOAN', posLoanId: 'other' }, 'OnboardingPosLoanStack'],
])('who comes with %j goes on at %s', (data, name) => {
  expect(determineUserState(data)).toMatchObject({ name });
});

test('nobody is led anywhere whom nothing brought', () => {
  // A set partner rules out the organic entry, and no other entry knows this one. The text is
  // matched as a part of the message.
  expect(() => determineUserState({ partner: 'VANTU' })).toThrow('partner: VANTU');
});

// An application in progress is read only without a partner and when none is at hand yet. A
// completed onboarding counts only with GROVANE_RETAIL.
test.each([
  [{ whoAmI: applied(WhoAmIStatus.InProgress) }, true],
  [{ whoAmI: applied(WhoAmIStatus.InProgress), partner: 'ORRIN' as const }, false],
  [{ whoAmI: applied(WhoAmIStatus.OnboardingComplete), partner: 'GROVANE_RETAIL' as const }, true],
  [{ whoAmI: applied(WhoAmIStatus.InProgress), application: started() }, false],
  [{ whoAmI: applied(WhoAmIStatus.OnboardingComplete) }, false],
  [{}, false],
])('with %j the earlier application is read: %s', (existing, expected) => {
  expect(shouldLoadExistingApplication(existing)).toBe(expected);
});

test('pages that the customer went back over are shown again before anything is decided', () => {
  const store = createStore();
  vantuStore.setStore(store);
  const state = () => store.getState().onboarding;
  // The state is read afresh on every call, since the call before may have dispatched changes to
  // the visited pages. An old snapshot would replay the wrong position.
  const goOn = (currPage: string, data: DetermineStateData = {}) => {
    const signupState = state();
    if (!signupState) throw new Error('No onboarding');
    return determineNextCoreKYCPage({
      ...data,
      currPage,
      editMode: false,
      frontDoorEnabled: true,
      onboardingFrontDoorState: signupState.onboarding.onboardingFrontDoorState,
      signupState,
      dispatch: store.dispatch,
    }).name;
  };
  const known = { profileUserOnboarding: profile as DetermineStateData['profileUserOnboarding'] };
  expect(goOn('FirstLastNameScreen')).toBe('FirstLastNameScreen');
  expect(goOn('EmailScreen', known)).toBe('OnboardingFrontDoorScreen');
  // Two pages were left so far, so two steps back return to the first of them.
  store.dispatch(moveVisitedPagesPositionBack());
  store.dispatch(moveVisitedPagesPositionBack());
  // Back at the name: its next page is known.
  expect(goOn('FirstLastNameScreen', known)).toBe('EmailScreen');
  // Marks the front door as seen, so that the next decision can go past it to the missing address.
  store.dispatch(updateOnboardingFrontDoorVisited(true));
  const lacksAddress = { application: started({ address: undefined }) };
  expect(goOn('EmailScreen', lacksAddress)).toBe('OnboardingHomeAddressSearchScreen');
  // Both pages were left twice but are listed once: going over them again moves the position and
  // doesn't add entries. Position 2 is the end of the list.
  expect(state()?.onboarding).toMatchObject({
    visitedPages: ['FirstLastNameScreen', 'EmailScreen'],
    visitedPagesPosition: 2,
  });
});
