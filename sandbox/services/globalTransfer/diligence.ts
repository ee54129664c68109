import type { GlobalTransferDiligenceField } from '@/domain/globalTransfer/endpoints';

const field = (key: string, descriptions: string[]): GlobalTransferDiligenceField => ({
  key,
  options: descriptions.map((description) => ({
    value: description.toUpperCase().replace(/\W+/g, '_'),
    description,
  })),
});

const ALWAYS = [
  field('RLTIONSHP_TO_RECIVR', ['Parent', 'Child', 'Spouse', 'Other family', 'Friend', 'Myself']),
  field('PURPSE_OF_TRNSCTION', ['Family support', 'Gift', 'Education', 'Medical costs', 'Bills']),
];
const FOR_LARGE_ONES = [
  field('OCCUPATION', [
    'Construction',
    'Health care',
    'Hospitality',
    'Office work',
    'Retail',
    'Student',
    'Retired',
    'Other',
  ]),
  field('SOURCE_OF_FUNDS', ['Salary', 'Savings', 'Sale of property', 'Gift']),
  field('TYPICAL_USE_OF_RMV', ['Everyday costs', 'Rent', 'School', 'Savings']),
];
const LARGE_CENTS = 1_000_00;

/** What the provider asks about a transfer of so much. */
export const diligenceFor = (cents: number) =>
  cents < LARGE_CENTS ? ALWAYS : [...FOR_LARGE_ONES, ...ALWAYS];
