import type { OnboardingReply } from '@/domain/onboarding/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { customerSeeds } from '../../customers/customerSeeds.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { claimReferral } from './referrals.ts';

/** The workplace knows its colleagues' names, which the profile takes over, but not where they live. */
export function nameColleague({ phone: number, profile }: Customer) {
  const known = customerSeeds.find(({ phone }) => number?.endsWith(phone))?.profile;
  profile.first_name ||= known?.first_name ?? '';
  profile.last_name ||= known?.last_name ?? '';
}

export function claimColleague(
  state: SandboxState,
  customer: Customer,
  id: string,
): OnboardingReply<'CLAIM_TAMLO_CREWLINE_REFERRAL'> {
  const claim = claimReferral(state, customer, id);
  nameColleague(customer);
  const { profile } = customer;
  const { first_name, last_name, email, home_address = null } = profile;
  return { ...claim, user: { first_name, last_name, email: email || null, home_address } };
}
