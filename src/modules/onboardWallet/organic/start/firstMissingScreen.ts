import type { ReferredPerson } from '@/domain/onboarding/endpoints';

/** Where whoever is known in part begins; the questions after it follow in their order. */
export function firstMissingScreen({
  first_name,
  last_name,
  email,
  home_address,
}: ReferredPerson = {}) {
  if (!first_name || !last_name) return 'WalletPromptFirstLastName';
  if (!email) return 'WalletPromptEmail';
  return home_address?.address1 ? 'WalletConfirmProfile' : 'WalletPromptHomeAddressSearch';
}
