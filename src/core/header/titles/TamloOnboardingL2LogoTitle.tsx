/*
 * Gives TamloTitle the test id of second-level onboarding screens.
 */
import { TamloTitle } from './TamloTitle';

export const TamloOnboardingL2LogoTitle = () => <TamloTitle testID="tamlo-l2-screen-title" />;
