import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ConsentText } from './ConsentText';
import './strings';

/** For the screens on which applicants verify their identity. */
export const PersonaDisclaimer = ({ marginBottom = 'm' }: { marginBottom?: SpacingKey }) => (
  <ConsentText
    textAlign="left"
    marginBottom={marginBottom}
    beginning={templateTs1('onboardingIdentityVerificationStepUpDisclaimer1', {
      buttonText: templateTs1('onboardingIdentityVerificationStepUpButton'),
    })}
    waiver={templateTs1('onboardingIdentityVerificationStepUpLink1')}
    and={templateTs1('onboardingIdentityVerificationStepUpDisclaimerAnd')}
    privacyPolicy={templateTs1('onboardingIdentityVerificationStepUpLink2')}
  />
);
