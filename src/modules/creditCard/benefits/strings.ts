import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardBenefitsTitle: 'What comes with your card',
  creditCardBenefitsSubtitle: 'Cash back on every purchase.',
  creditCardBenefitsRibbonGRVPlus: 'Grovane Plus',
  creditCardBenefitsRibbonGRV: 'Grovane',
  creditCardBenefitsRibbonEverywhere: 'Everywhere',
  creditCardBenefitsBulletPlatterNoFeesTitle: 'No annual fee',
  creditCardBenefitsBulletPlatterNoFeesSubtitle: 'And none for purchases abroad.',
  creditCardBenefitsBulletPlatterStatementCreditTitle: 'Cash back off your bill',
  creditCardBenefitsBulletPlatterStatementCreditSubtitle:
    'Use what you’ve earned whenever you like.',
  creditCardBenefitsBulletPlatterRotatingMerchantsTitle: 'More at favorite places',
  creditCardBenefitsBulletPlatterRotatingMerchantsSubtitle:
    'New stores to earn extra at, all year.',
  creditCardBenefitsBulletPlatterProtectionTitle: 'You don’t pay for fraud',
  creditCardBenefitsBulletPlatterProtectionSubtitle: 'Purchases that aren’t yours are on us.',
  creditCardBenefitsBulletPlatterInsuranceTitle: 'Phone insurance',
  creditCardBenefitsBulletPlatterInsuranceSubtitle: 'When you pay your phone bill with your card.',
  creditCardBenefitsBulletPlatterTravelReimbursementTitle: 'Help when a trip goes wrong',
  creditCardBenefitsBulletPlatterTravelReimbursementSubtitle:
    'Get money back for canceled trips and late bags.',
});
