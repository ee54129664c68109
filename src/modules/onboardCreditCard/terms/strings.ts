import { addStrings } from '@/core/strings/stringTable';

/** What an applicant agrees to while the questions are asked. */
addStrings({
  creditCardOnboardingContactTerms:
    'By continuing, you agree that Tamlo and Ostrane, the card’s bank, may call or text you at ${phoneNumber} about your application and your account, also with automated messages. Message and data rates may apply.',

  creditCardOnboardingPreQualTermsPre:
    'By tapping the button below, you agree to receive documents in electronic form, as described in the',
  creditCardOnboardingPreQualElectronicCommunication: 'Consent to Electronic Communications',
  creditCardOnboardingPreQualTermsMid:
    '. You also allow Ostrane to look at your credit report to see whether you pre-qualify for the card. This doesn’t affect your credit score. Ostrane may compare your details with the records of the ',
  creditCardOnboardingPreQualSSA: 'Social Security Administration',
  creditCardOnboardingPreQualTermsPost: ', as you authorize here:',

  creditCardOnboardingOfferSSATermsPre: 'Social Security Administration authorization.',
  creditCardOnboardingOfferSSATermsPost:
    ' You authorize the Social Security Administration (SSA) to verify and disclose to Ostrane, through its service provider, whether the name, Social Security number and date of birth you gave match SSA records. This consent is for this application only, is valid for 90 days, and counts as your signature.',

  creditCardOnboardingCreditScoreTamloConsumerReportPre:
    'By tapping “${ctaText}”, you also agree to Tamlo’s',
  creditCardOnboardingCreditScoreTamloConsumerReportLink: 'consumer report authorization',
  creditCardOnboardingCreditScoreTamloConsumerReportMid: 'and to see your score in the app with',
  creditCardOnboardingCreditScoreTamloConsumerReportCreditScoreLink: 'Tamlo credit score',
  creditCardOnboardingCreditScoreTamloConsumerReportPost:
    'It’s free, doesn’t affect your score, and can be turned off after you tap “${ctaText}”.',
});
