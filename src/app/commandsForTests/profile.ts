import { readNow } from '@/core/api/baseQuery/commands';
import { commsCommandsApi } from '@/core/comms/commsCommandsApi';
import { injectedMilestonesApi } from '@/core/milestones/milestonesApi';
import { profileMutations } from '@/core/profile/profileMutations';
import { authUserCommands } from '@/domain/authUser/authUserCommands';
import { addressCommands } from '@/domain/profile/addressCommands';
import { EVELYN, mailing_address } from './customers';
import { command, store, type Visits } from './harness';

const DARIO = { phone: '+12125550111', userId: 'user-2125550111' };

const profile = profileMutations.endpoints;
const addresses = addressCommands.endpoints;
const users = authUserCommands.endpoints;
const milestone = async () => {
  const args = { name: 'VANTU_TO_VANTU_FIRST_TRANSFER' as const, userId: EVELYN.userId };
  const reached = await readNow(store, injectedMilestonesApi.endpoints.getMilestoneByName, args);
  const milestone_id = reached.milestone?.milestone_id ?? '';
  return { milestone_id, user_id: EVELYN.userId, is_celebrated: true };
};

export const profileVisits: Visits = {
  lookedFor: [
    [
      'who the customer is, and what they want to hear',
      EVELYN,
      [
        command(profile.updateProfileUserOnboardingName, { firstName: 'Eve', lastName: 'Brooks' }),
        command(addresses.updateProfileUserOpenHomeAddress, {
          ...mailing_address,
          address1: '9 Oak Lane',
        }),
        command(users.authenticationCommandUpdateUsername, { username: 'evebrooks' }),
        command(commsCommandsApi.endpoints.updateCommsSubscriptionPreferences, {
          user_id: EVELYN.userId,
          type: 'UPDATE_SUBSCRIPTION_GROUP',
          subscription_details: [
            {
              channel: 'PUSH',
              subscription_group_details: [
                { group_name: 'PUSH_OFFER_UPDATES', subscription_status: 'UNSUBSCRIBED' },
              ],
            },
          ],
        }),
        command(injectedMilestonesApi.endpoints.updateMilestone, milestone),
        command(users.authenticationCommandDisassociateEmail, { user_id: EVELYN.userId }),
      ],
    ],
  ],
  others: [
    [
      'the rest of the profile',
      EVELYN,
      [
        command(profile.updateProfileUserOnboardingEmail, { email: 'eve@example.com' }),
        command(profile.updateProfileUserOnboardingDOB, { dob: '1990-04-13' }),
        command(profile.updateProfileUserOnboardingSSN, { ssn: '123456789' }),
        command(profile.updateProfileUserOnboardingSSNLast4, { ssnLastFour: '1234' }),
        command(profile.updateProfileUserOnboardingIncome, { annualIncomeDollars: 51_000 }),
        command(addresses.updateProfileUserOpenMailingAddress, mailing_address),
      ],
    ],
    [
      'where somebody lives whose details are locked',
      DARIO,
      [
        command(addresses.updateProfileUserRestrictedHomeAddress, mailing_address),
        command(addresses.updateProfileUserRestrictedMailingAddress, mailing_address),
      ],
    ],
    [
      'how the customer signs in',
      EVELYN,
      [
        command(users.authenticationCommandUpdateEmail, async () => {
          const email = 'eve.brooks@example.com';
          await store.dispatch(
            users.authenticationCommandStartEmailOwnership.initiate({ email }, { track: false }),
          );
          const answer = { email, otp: '123456' };
          const proof = await store
            .dispatch(
              users.authenticationCommandVerifyEmailOwnership.initiate(answer, { track: false }),
            )
            .unwrap();
          return { ...proof, user_id: EVELYN.userId, contact: email };
        }),
        command(users.authenticationCommandUpdatePhoneNumber, async () => {
          const phone_number = '+14795550144';
          await store.dispatch(
            users.authenticationCommandStartPhoneNumberOwnership.initiate(
              { phone_number },
              { track: false },
            ),
          );
          const answer = { phone_number, otp: '123456' };
          const proof = await store
            .dispatch(
              users.authenticationCommandVerifyPhoneNumberOwnership.initiate(answer, {
                track: false,
              }),
            )
            .unwrap();
          return { ...proof, user_id: EVELYN.userId, contact: phone_number };
        }),
        command(users.authenticationCommandDisassociatePhoneNumber, { user_id: EVELYN.userId }),
      ],
    ],
  ],
};
