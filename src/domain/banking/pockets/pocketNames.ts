/** Names that a customer may not give a pocket, since they mean others. */
export const RESTRICTED_USER_GENERATED_POCKET_NAMES = [
  'Checking',
  'Pay Autosave',
  'Auto-Save',
  'Debit',
];

export const NEW_SAVE_POCKET_MAX_LENGTH = 20;

type Named = { name: string };

/** What a new pocket may not be called, in lower case. */
export const getAllPocketNamesWithRestrictedValues = ({
  bankingPockets,
  loanPockets = [],
}: {
  bankingPockets: Named[];
  loanPockets?: Named[];
}): string[] =>
  [
    ...[...bankingPockets, ...loanPockets].map(({ name }) => name),
    ...RESTRICTED_USER_GENERATED_POCKET_NAMES,
  ].map((name) => name.toLowerCase());
