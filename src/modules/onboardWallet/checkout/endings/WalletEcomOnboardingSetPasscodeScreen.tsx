/*
 * Reuses the organic flow's passcode screen with showDeals switched on.
 */
import { WalletSetPasscodeScreen } from '../../organic/proof/WalletSetPasscodeScreen';

export const WalletEcomOnboardingSetPasscodeScreen = () => <WalletSetPasscodeScreen showDeals />;
