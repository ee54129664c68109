import type { ProfileUser } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type BankingUserFeatures, userFeatureIsAvailable } from '@/domain/bankingUser/featureKeys';
import { type BankingPocket, OwnerRelation, PocketType } from '../endpoints';
import './strings';

type Profile = Pick<ProfileUser, 'preferred_name' | 'first_name'>;

/** Gives the pockets that the system made the names that customers know them by. */
export function templateSavingsPocketName<Pocket extends BankingPocket>(
  pocket: Pocket,
  profile?: Profile,
  features?: BankingUserFeatures,
): Pocket {
  if (pocket.is_default !== true) return pocket;
  if (pocket.type === PocketType.Spending) return { ...pocket, name: templateTs1('debit') };
  if (pocket.type !== PocketType.Saving) return pocket;

  const firstName = getSavingsPocketOwnerName(pocket, profile, features);
  if (!firstName) return pocket;
  const key = firstName.endsWith('s')
    ? 'savingsPocketNameWithoutTrailingLetterS'
    : 'savingsPocketName';
  return { ...pocket, name: templateTs1(key, { firstName, pocketName: pocket.name }) };
}

/** The first name of whose savings these are; empty when nobody knows. */
export function getSavingsPocketOwnerName(
  {
    context_user_relation,
    members,
  }: Pick<BankingPocket, 'context_user_relation'> & {
    members?: BankingPocket['members'];
  },
  profile?: Profile,
  features?: BankingUserFeatures,
): string {
  const usesProfile = userFeatureIsAvailable(
    features?.banking_pocket_use_profile_data_for_pocket_members,
  );
  if (context_user_relation === OwnerRelation.Owner && usesProfile) {
    return profile?.preferred_name ?? profile?.first_name ?? '';
  }
  return members?.find(({ relation }) => relation === OwnerRelation.Owner)?.preferred_name ?? '';
}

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
