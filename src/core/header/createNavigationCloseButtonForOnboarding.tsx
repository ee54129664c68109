import { isPosLoanInStoreFlow } from '@/core/products/isPosLoanInStoreFlow';
import { createNavigationCloseButton } from './createNavigationCloseButton';
import type { HeaderButtonOptions } from './headerButtonOptions';

interface OnboardingCloseButtonOptions extends HeaderButtonOptions {
  partner?: string | null;
}

/** Onboarding at a shop's till is left through the shop, not by a close button. */
export const createNavigationCloseButtonForOnboarding = (options: OnboardingCloseButtonOptions) => {
  const { partner, ...button } = options;
  return isPosLoanInStoreFlow(partner) ? () => null : createNavigationCloseButton(button);
};
