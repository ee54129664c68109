/*
 * Follows links as somebody who isn't signed in and checks where they lead, what is kept for later
 * and what is noted for the onboarding. `follow` takes a path and optional changes to the starting
 * conditions, and the tests compare parts of what it returns: `place`, `deferred`, `audience` and
 * `noted`. A large table covers the plain destinations. The tests after it cover links that have
 * to wait, values that compete with each other, and the loan that a tab may have kept.
 */
import { inAppLoanAtTill } from '../posLoan/loansInTab';
import { type Changes, follow } from './followForTests';

jest.spyOn(console, 'log').mockImplementation(() => {});

describe('links for everybody else', () => {
  // A place is written as text: ` > ` goes from a navigator into the screen nested in it, a comma
  // separates screens stacked on one another, and JSON gives the params. So `Welcome, Onboarding >
  // X` is X lying on top of the welcome screen, while `Onboarding > X` has nothing beneath it.
  // Rows with two entries leave `changes` undefined.
  test.each<[string, string, Changes?]>([
    ['link/auth/reset-passcode?token=t1', 'PasscodeReset {"resetToken":"t1"}'],
    ['link/auth/reset-passcode?token=', 'Welcome'],
    ['link/auth/magic-link?token=t1', 'MagicLink {"token":"t1"}'],
    ['link/oauth/authorize?client_id=c1', 'Welcome'],
    ['link/oauth/authorize?client_id=c1&state=s1', 'StartPhonePasswordless {"phoneNumber":""}'],
    [
      'link/partner-lead/callback?partner=ORRIN&productType=vantu_banking',
      'OAuthCallback {"partner":"ORRIN","productIntent":["vantu_banking"],"additionalSearchParams":"partner=ORRIN&productType=vantu_banking"}',
    ],
    ['link/pos-loan/prequal/callback?partner=ORRIN&productType=vantu_banking', 'Welcome'],
    ['link/partner-lead/callback?partner=STRANGER&productType=vantu_banking', 'Welcome'],
    ['link/partner-lead/callback?partner=ORRIN&productType=vantu_banking,vantu_wallet', 'Welcome'],

    [
      'link/web/onboarding?partner=GROVANE_MONEY_SERVICES&consentId=c1&code=x',
      'Onboarding > QuilletOnboardingGrantConsentScreen {"consentId":"c1"}',
    ],
    [
      'link/web/onboarding?partner=GROVANE_MONEY_SERVICES',
      'Onboarding > QuilletOnboardingConsentExpiredScreen',
    ],
    ['link/web/onboarding?code=x', 'WalletLatestOffer'],
    [
      'link/refer-a-friend?product=vantu_banking&referralCode=r1&campaignId=c1',
      'ReferAFriendWebMarketing {"campaignId":"c1","product":"vantu_banking","referralCode":"r1"}',
    ],
    ['link/web/linked-account?partner=ORRIN', 'Onboarding > VantuCashAutoLinkedAccountScreen'],
    ['link/web/linked-account?partner=NOBODY', 'Welcome'],
    ['link/onboarding/activate-card', 'Welcome, Onboarding > OnboardingActivateCardLanding'],
    ['link/refer-a-friend?product=banking&referralCode=r1&campaignId=c1', 'Welcome'],
    [
      'link/wallet/checkout?crewlineData=d',
      'Onboarding > OnboardingWalletStack > WalletEcomOnboardingLandingScreen',
    ],
    ['link/wallet/v2/checkout?crewlineData=d', 'Welcome'],
    [
      'link/wallet/v2/checkout/manage?code=x',
      'Onboarding > OnboardingWalletStack > WalletEcomOnboardingLandingScreen',
    ],
    ['link/wallet/latest-deal', 'WalletLatestOffer'],
    [
      'link/wallet/v2/onboarding',
      'Welcome, Onboarding > StartPhonePasswordlessOnboardingScreen {"productIntent":"vantu_wallet"}',
    ],
    [
      'link/credit-score/onboarding?code=x&phoneNumber=5550100',
      'Onboarding > CreditScoreOnboarding > CreditScoreOnboardingCREWLINESetupScreen {"prefilledPhoneNumber":"5550100"}',
    ],
    [
      'link/web/credit-card/checkout?grvCode=g1',
      'Welcome, Onboarding > CreditCardOnboarding > CreditCardOrganicOnboardingLandingScreen {"grvCode":"g1"}',
    ],
    [
      'link/credit-card/onboarding?applicationFlow=PRE_QUALIFICATION',
      'Welcome, Onboarding > CreditCardOnboarding > CreditCardOnboardingInterstitialScreen',
    ],
    [
      'link/credit-card/onboarding?applicationFlow=DIRECT_APPLY',
      'Welcome, Onboarding > CreditCardOnboarding > CreditCardOrganicOnboardingLandingScreen {"creditCardApplicationFlow":"DIRECT_APPLY"}',
    ],

    [
      'link/web/sign-up?phoneNumber=5550100&productIntent=vantu_wallet',
      'Welcome, Onboarding > StartPhonePasswordlessOnboardingScreen {"phoneNumber":"5550100"}',
      { flags: { hasFrontDoor: true } },
    ],
    [
      'link/onboarding',
      'Welcome, Onboarding > OnboardingFrontDoorV2Screen',
      { flags: { isV2: true, hasFrontDoor: true } },
    ],
    [
      'link/onboarding?productIntent=vantu_banking',
      'Welcome, Onboarding > OnboardBanking > OnboardBankingName',
      { flags: { isV2: true, hasFrontDoor: true } },
    ],
  ])('%s leads to %s', (link, place, ...[changes]) => {
    // `toMatchObject` ignores properties that aren't named but compares arrays in full, so the
    // empty `deferred` demands that nothing was put off.
    expect(follow(link, changes)).toMatchObject({ place, deferred: [], audience: 'signedOut' });
  });

  test('a link that skips the welcome screen keeps the rest of itself for later', () => {
    // Only the slash in front and `bypassWelcome` go; `a=b+c` has to come back to the letter, as
    // the deferred link is followed again later.
    expect(follow('/link/home?a=b+c&bypassWelcome=true')).toMatchObject({
      place: 'StartPhonePasswordless {"phoneNumber":""}',
      deferred: ['link/home?a=b+c'],
    });
    // The bare name counts without a value too, and no question mark may be left dangling once the
    // query is empty.
    expect(follow('link/home?bypassWelcome').deferred).toEqual(['link/home']);
  });

  test('an onboarding waits until it is known which version is on', () => {
    // An undefined place differs from `Welcome`: the route gave no state at all, because it handed
    // the whole path to `deferLink` before doing anything else.
    const { place, deferred } = follow('link/onboarding', {
      flags: { isLDFlagsInitialized: false },
    });
    expect({ place, deferred }).toEqual({ place: undefined, deferred: ['link/onboarding'] });
  });

  test('what a link says of an onboarding is noted for it', () => {
    // Three rules in one link: the partner's product wins over the `productIntent` that the link
    // names, `leadId` is noted as `applicationLeadId`, and of two `utm_source` values the last one
    // counts, here `b`.
    const { noted } = follow(
      'link/onboarding?partner=GROVANE_SHOPPER_POS_LOAN&productIntent=vantu_banking&leadId=l1&utm_source=a&utm_source=b',
    );
    expect(noted).toMatchObject({
      partner: 'GROVANE_SHOPPER_POS_LOAN',
      productIntent: 'vantu_pos_loan',
      applicationLeadId: 'l1',
      utm_source: 'b',
    });
  });

  // With `undefined` the values that `follow` launches the app with by itself are expected to win.
  // With `{}` there are none, so the route falls back to the link's own `utm_source`.
  test.each([
    [undefined, 'launch'],
    [{}, 'link'],
  ])(
    'of a checkout’s link counts, where the app was started with %j, the %s',
    (launchUtms, source) => {
      const link = 'link/wallet/v2/checkout?code=x&utm_source=link';
      expect(follow(link, { launchUtms }).noted.utm_source).toBe(source);
    },
  );

  // The first pattern is anchored at its end, so that place must also come without params.
  test.each([
    [true, /GrovaneShopper$/],
    [false, /StartPhonePasswordless/],
  ])('a shopper’s link leads, where their new version is on: %s, to %s', (isV2, place) => {
    const link = 'link/onboarding?partner=GROVANE_SHOPPER';
    expect(follow(link, { flags: { isV2 } }).place).toMatch(place);
  });

  // The amount screen is expected only where neither the link nor the tab has a loan; a loan from
  // either side leads to the phone number instead.
  test.each([
    ['', undefined, 'Onboarding > OnboardingPosLoanStack > PosLoanInStoreLoanAmountScreen'],
    ['', 'kept', 'StartPhonePasswordlessOnboardingScreen'],
    ['&loanId=named', 'kept', 'StartPhonePasswordlessOnboardingScreen'],
    ['&loanId=named', undefined, 'StartPhonePasswordlessOnboardingScreen'],
  ])('at a till “%s” leads whose tab has kept %s to %s', (query, kept, place) => {
    // Each row sets its own return value, so none depends on what the row before has left behind.
    // The spy replaces the method on the shared object, which works as long as the code under test
    // calls it through that object.
    jest.spyOn(inAppLoanAtTill, 'read').mockReturnValue(kept);
    const followed = follow(`link/onboarding?partner=GROVANE_SHOPPER_LOAN_INSTORE${query}`);
    expect(followed.place).toContain(place);
    // A loan named in the link wins over the kept one: `&loanId=named` with `kept` notes `named`,
    // no query with `kept` notes `kept`, and neither notes an empty text.
    expect(followed.noted.posLoanId).toBe(query ? 'named' : (kept ?? ''));
  });
});
