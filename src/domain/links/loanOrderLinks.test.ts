/*
 * Checks that a shopper's loan order survives signing in: the link built from the onboarding
 * record must be one that leads back to the application. It also checks which shop links count as
 * loan orders.
 */
import { removeLeadingSlash } from '@/core/links/linkPaths';
import type { OnboardingRecord } from '@/core/onboarding/OnboardingState';
import { isLoanOrderLink, linkToLoanOrder, routeLoanOrderForCustomer } from './loanOrderLinks';

const START = 'StartPosLoanApplicationScreen';
const AT_TILL = 'GROVANE_SHOPPER_LOAN_INSTORE';
const ONLINE = 'GROVANE_SHOPPER_POS_LOAN';
const PREQUAL = 'GROVANE_SHOPPER_POS_LOAN_PREQUAL';

/**
 * Finds the first name ending in Screen, which skips the stack around it.
 */
const screenOf = (link: string) =>
  JSON.stringify(routeLoanOrderForCustomer(link, jest.fn())).match(/(\w+Screen)/)?.[0];

test.each([
  [{ partner: AT_TILL, posLoanLoanAmount: '200' }, START],
  [{ partner: ONLINE, posLoanId: 'loan-1', posLoanLoanAmount: '200' }, START],
  [{ partner: PREQUAL }, START],
  // Nothing was ordered yet, so that there is nothing to come back to.
  [{ partner: AT_TILL }, undefined],
  [{ partner: ONLINE, posLoanLoanAmount: '200' }, undefined],
  [{ partner: 'GROVANE_SHOPPER', posLoanId: 'loan-1' }, undefined],
] as const)('who signs in on the way to %j comes back to %s', (onboarding, screen) => {
  // The built link starts with a slash, which the onboarding pattern doesn't accept.
  const link = linkToLoanOrder(onboarding as Partial<OnboardingRecord> as OnboardingRecord);
  expect(link && screenOf(removeLeadingSlash(link))).toBe(screen);
});

test.each([
  [`link/onboarding?partner=${AT_TILL}`, START],
  [`link/onboarding?partner=${PREQUAL}`, START],
  [`link/onboarding?partner=${ONLINE}`, undefined],
])('for a customer who is signed in %s leads to %s', (link, screen) => {
  // Asked first, because the routing itself opens the application for any path.
  expect(isLoanOrderLink(link) ? screenOf(link) : undefined).toBe(screen);
});
