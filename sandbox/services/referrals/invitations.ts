import type {
  ReferralInvitation,
  ReferralInvitationsResponse,
} from '@/domain/referAFriend/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { dayOf } from '../../framework/bankTime.ts';
import { perCustomer } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { DAY_IN_MS } from '../banking/calendar.ts';
import { holdsChecking } from '../banking/pockets/pockets.ts';
import { earn } from '../points/ledger.ts';
import { REFERRAL_POINTS, referralCampaign } from './campaign.ts';

/** The customer with everything has friends at each stage. */
const sentBy = perCustomer(({ situation, clock }: Customer): ReferralInvitation[] =>
  situation === 'everything'
    ? [
        {
          name: 'Hannah Lee',
          phone_numbers: ['+14795550161'],
          rewards_status: 'EARNED',
          points_earned: REFERRAL_POINTS,
        },
        {
          name: 'Marcus Bell Jr.',
          phone_numbers: ['+14795550162'],
          rewards_status: 'JOINED',
          joined_at: dayOf(clock.now() - 5 * DAY_IN_MS),
        },
      ]
    : [],
);

type Friend = { customer: Customer; appliedOn: string; isPaid: boolean; points: number };

/** Who applied for checking by the customer's link, whether or not they are on the list. */
const friendsOf = perCustomer((): Friend[] => []);
const arrivalOf = perCustomer((): { referrer?: Customer } => ({}));

/** Somebody who is on the list already stays there as they are. */
export function invite(customer: Customer, name: string, phone_numbers: string[]) {
  const sent = sentBy(customer);
  const isKnown = sent.some((each) =>
    each.phone_numbers.some((number) => phone_numbers.includes(number)),
  );
  if (!isKnown) sent.push({ name, phone_numbers, rewards_status: 'INVITED' });
}

export function invitationsOf(customer: Customer): ReferralInvitationsResponse {
  const joined = friendsOf(customer).filter((friend) => holdsChecking(friend.customer));
  const findFriend = ({ phone_numbers }: ReferralInvitation) =>
    joined.find((friend) => phone_numbers.includes(friend.customer.phone ?? ''));
  const listed = sentBy(customer).map(findFriend);
  const others = joined.filter((friend) => !listed.includes(friend));
  return {
    invited: sentBy(customer).map((invitation, index) => {
      const friend = listed[index];
      if (!friend) return invitation;
      return friend.points > 0
        ? { ...invitation, rewards_status: 'EARNED', points_earned: friend.points }
        : { ...invitation, rewards_status: 'JOINED', joined_at: friend.appliedOn };
    }),
    rewards_from_app_onboarded_users: others.reduce(
      (sum, { points }) => sum + points,
      customer.situation === 'everything' ? REFERRAL_POINTS : 0,
    ),
  };
}

/** The name has a sign in it that an address can only carry encoded. */
const nameOf = ({ profile }: Customer) => `${profile.first_name}&${profile.last_name}`;

/** Later customers of the same name have a number, too, so that nobody gets another's points. */
export function codeOf({ customers }: SandboxState, customer: Customer): string {
  const name = nameOf(customer);
  const number = customers.filter((other) => nameOf(other) === name).indexOf(customer);
  return number > 0 ? `${name}${number + 1}` : name;
}

export const findReferrer = (state: SandboxState, code?: string) =>
  state.customers.find((customer) => codeOf(state, customer) === code);

/** The first invitation counts, and only for people who are new to checking. */
export function joinByInvitation(
  state: SandboxState,
  customer: Customer,
  invitation?: { referral_code: string; campaign_id: string },
) {
  const arrival = arrivalOf(customer);
  const referrer = findReferrer(state, invitation?.referral_code);
  const isNew = !holdsChecking(customer) && !customer.closed.includes('vantu_banking');
  const isRunning = invitation?.campaign_id === referralCampaign.campaign_id;
  if (!referrer || referrer === customer || arrival.referrer || !isNew || !isRunning) return;
  arrival.referrer = referrer;
  const appliedOn = dayOf(customer.clock.now());
  friendsOf(referrer).push({ customer, appliedOn, isPaid: false, points: 0 });
}

/** Of the first direct deposit that brings the points. */
const LEAST_PAID_CENTS = 500_00;

/** The first large paycheck of a friend brings both their points, as long as the referrer can earn some. */
export function rewardInvitation(customer: Customer, paidCents: number) {
  const { referrer } = arrivalOf(customer);
  const friend = referrer && friendsOf(referrer).find((each) => each.customer === customer);
  if (!friend || friend.isPaid || paidCents < LEAST_PAID_CENTS) return;
  friend.isPaid = true;
  earn(customer, REFERRAL_POINTS, 'Invited by a friend');
  const { invited, rewards_from_app_onboarded_users } = invitationsOf(referrer);
  const earned = invited.reduce(
    (sum, { points_earned = 0 }) => sum + points_earned,
    rewards_from_app_onboarded_users,
  );
  if (earned >= referralCampaign.campaign_content.max_points) return;
  friend.points = REFERRAL_POINTS;
  earn(referrer, REFERRAL_POINTS, 'A friend you invited');
}
