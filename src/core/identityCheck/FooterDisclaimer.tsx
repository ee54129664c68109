/*
 * Words the consent under the step-up's button, centred. The button's label is looked up and put
 * into the sentence, so that the two can't differ.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { ConsentText } from './ConsentText';
import './strings';

export const FooterDisclaimer = () => (
  <ConsentText
    textAlign="center"
    beginning={templateTs1('identityVerificationStepUpDisclaimer1', {
      buttonText: templateTs1('identityVerificationStepUpButton'),
    })}
    waiver={templateTs1('identityVerificationStepUpLink1')}
    and={templateTs1('identityVerificationStepUpDisclaimerAnd')}
    privacyPolicy={templateTs1('identityVerificationStepUpLink2')}
  />
);
