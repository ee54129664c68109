import { isWeb } from '@/platform/os';
import { useCreditCardUserFeatures } from './useCreditCardAccount';

/** Whether merchants can be told to charge the credit card from now on. */
export const useCreditCardSwitcherFeatureEnabled = (): boolean =>
  useCreditCardUserFeatures('can_view_card_switch').feature && !isWeb();
