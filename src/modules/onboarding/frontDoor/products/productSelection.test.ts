import { selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import type { ProductType } from '@/core/products/productTypes';
import { createStore } from '@/core/store/createStore';
import { addUTMS, selectAllUtmsWithValue, type Utms } from '@/core/store/slices/utmsSlice';
import { getFrontDoorAnalyticsProperties } from './frontDoorOffer';
import { productSelectionHandler } from './productSelectionHandler';

type Choice = { productType: ProductType; fromDeepLink?: boolean; applicationId?: string };

function choose({ applicationId, ...choice }: Choice, held: Utms = {}) {
  const store = createStore();
  // Done before the handler is built, because the handler is given the UTMs as a value read at
  // that point.
  store.dispatch(addUTMS(held));
  const started: string[] = [];
  const start = (what: string) => () => started.push(what);
  productSelectionHandler({
    applicationId,
    utms: selectAllUtmsWithValue(store.getState()),
    dispatch: store.dispatch,
    track: () => {},
    handleTamloWalletSelection: start('wallet'),
    handleCreditScoreSelected: start('credit score'),
    handleProductSelectionForExistingApplication: start('begun application'),
    handleProductSelectionForNewApplication: start('new application'),
  })(choice);
  const { productIntent, onboardingFrontDoorState } = selectOnboardingState(store.getState());
  return {
    started: started.join(),
    productIntent,
    visited: onboardingFrontDoorState.visited,
    campaign: selectAllUtmsWithValue(store.getState()).utm_campaign,
  };
}

// Only the fields named in a row are compared, and productIntent: undefined does assert that no
// intent was stored. A wallet chosen here replaces the campaign 'summer' with 'onboard_to_wallet',
// while one from a deep link keeps 'summer'.
test.each<[Choice, object]>([
  [
    { productType: 'vantu_wallet' },
    { started: 'wallet', productIntent: 'vantu_wallet', campaign: 'onboard_to_wallet' },
  ],
  [
    { productType: 'vantu_wallet', fromDeepLink: true },
    { started: 'wallet', campaign: 'summer' },
  ],
  [{ productType: 'vantu_credit_insights' }, { started: 'credit score' }],
  [
    { productType: 'vantu_banking' },
    { started: 'new application', productIntent: undefined, campaign: 'onboard_to_cash' },
  ],
  [{ productType: 'vantu_banking', applicationId: 'a' }, { started: 'begun application' }],
  [{ productType: 'vantu_credit_card' }, { started: 'new application', campaign: 'summer' }],
])('choosing %j at the front door starts what fits', (choice, expected) => {
  // Each row begins with the campaign 'summer' and must leave the front door marked as visited.
  expect(choose(choice, { utm_campaign: 'summer' })).toMatchObject({ ...expected, visited: true });
});

// The switches stand for new presentation, credit card and credit score, in that order. The second
// row shows that the old presentation leaves out the credit card, the third that the new one
// leaves out the credit score.
test.each([
  [[false, false, false], 2, ['cash', 'wallet']],
  [[false, true, true], 2, ['cash', 'credit-score', 'wallet']],
  [[true, true, true], 3, ['cash', 'credit-card']],
  [[true, false, true], 3, ['cash']],
])(
  'with the switches %j the front door is version %i and offers %j',
  (switches, Version, ProductTypes) => {
    const [isNew, hasCard, hasScore] = switches as [boolean, boolean, boolean];
    expect(
      getFrontDoorAnalyticsProperties({
        isNewFrontDoorPresentationEnabled: isNew,
        isCreditCardFrontDoorOnboardingEnabled: hasCard,
        isCreditScoreFrontDoorOnboardingEnabledV2: hasScore,
      }),
    ).toEqual({ Version, ProductTypes });
  },
);
