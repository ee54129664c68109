/*
 * Checks when the hook asks for a lead's metadata and when it leaves the query alone. Each case
 * starts from one that qualifies, a shop's customer with a lead, a loan and a focused screen, and
 * the later ones change a single condition. A real store carries the partner, the lead and the
 * loan, while focus comes from a mock.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import {
  updatePartner,
  updatePartnerHandover,
  updatePosLoanId,
} from '@/core/onboarding/onboardingSlice';
import type { Partner } from '@/core/products/partner';
import { createStore } from '@/core/store/createStore';
import { useGetMetadataByApplicationLeadId } from './useGetMetadataByApplicationLeadId';

/**
 * The `mock` prefix lets the hoisted `jest.mock` factory refer to this variable.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Reads the variable at each call, so a case can set it after the module was mocked.
  useIsFocused: () => mockIsFocused,
}));

const SHOP = 'GROVANE_SHOPPER_POS_LOAN';

test.each<
  [string, { partner?: Partner; lead?: string; loan?: string; isFocused?: boolean }, boolean]
>([
  ['a shop’s customer', {}, true],
  ['one at a till', { partner: 'GROVANE_SHOPPER_LOAN_INSTORE' }, false],
  ['another partner’s', { partner: 'ORRIN' }, false],
  ['one without a lead', { lead: '' }, false],
  ['one without a loan', { loan: '' }, false],
  ['one who has gone on', { isFocused: false }, false],
])('what is known of %s is asked for only where there is something', async (_, given, isAsked) => {
  // Defaults replace undefined only: the cases with an empty lead or loan keep their empty string.
  const { partner = SHOP, lead = 'lead', loan = 'loan', isFocused = true } = given;
  mockIsFocused = isFocused;
  const store = createStore();
  store.dispatch(updatePartner(partner));
  store.dispatch(updatePartnerHandover({ applicationLeadId: lead }));
  store.dispatch(updatePosLoanId(loan));
  const { result } = await renderHook(useGetMetadataByApplicationLeadId, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  // A skipped query stays uninitialized, which tells "never asked" from "asked, and no answer
  // yet".
  expect(result.current.isUninitialized).toBe(!isAsked);
});
