import { addStrings } from '@/core/strings/stringTable';

addStrings({
  signUpAgreementText: 'By continuing, you agree to our',
  signUpTermsLink: 'terms of service',
  signUpAgreementMiddle: 'and to our',
  signUpPrivacyLink: 'privacy notice',
});
