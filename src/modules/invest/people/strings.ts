import { addStrings } from '@/core/strings/stringTable';

addStrings({
  // The overview
  investBeneficiariesTrustedContactTitle: 'Your people',
  investBeneficiariesTitle: 'Beneficiaries',
  investBeneficiariesText: 'They inherit your investments.',
  investBeneficiaryShare: '${percentage}% of the account',
  investBeneficiaryAdd: 'Add a beneficiary',
  investTrustedContactTitle: 'Trusted contact',
  investTrustedContactText:
    'We call them if we can’t reach you or suspect a scam. They can’t see or move your money.',
  investTrustedContactQuestion: 'Who can we call?',
  investTrustedContactAdd: 'Add a trusted contact',
  investPeopleFailed: 'Your people couldn’t be loaded',

  // One beneficiary
  investBeneficiaryNewTitle: 'Who is it?',
  investBeneficiaryEditTitle: 'Beneficiary’s details',
  investBeneficiaryTypeLabel: 'Kind of beneficiary',
  investPersonPlaceholder: 'Person',
  investEntityPlaceholder: 'Organization or trust',
  investFullNamePlaceholder: 'Full name',
  investEntityNamePlaceholder: 'Name of the organization',
  investPrimaryContactPlaceholder: 'Who to contact there',
  investFormationDatePlaceholder: 'Founded (MM/DD/YYYY)',
  investEmailPlaceholder: 'Email address',
  investPhonePlaceholder: 'Phone number',
  investBeneficiarySaved: 'Your beneficiaries are saved',
  investBeneficiaryRemove: 'Remove beneficiary',
  investBeneficiaryRemoveHeader: 'Remove ${name}?',
  investBeneficiaryRemoveText: 'They won’t get any of your investing account.',
  investBeneficiaryRemoveConfirm: 'Remove',
  investRemoveBeneficiarySuccess: 'Your beneficiary was removed',

  // Their shares
  investBeneficiaryPercentageScreenHeader: 'Who gets how much?',
  investBeneficiaryPercentageDescription:
    'Split your account between your beneficiaries. Nothing changes until you’re done.',
  investBeneficiaryPercentageTotal: '${total}% of 100% assigned',
  investBeneficiaryPercentageError: 'The shares must add up to 100%.',

  investTrustedContactSaved: 'Your trusted contact is saved',
});
