import { readNow } from '@/core/api/baseQuery/commands';
import {
  AUTHENTICATION_USER_CACHE_TAG,
  COMMAND,
  COMMS_BASE_URL,
  POST,
} from '@/core/api/constants/generalConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { vantuApi } from '@/core/api/families/vantuApi';
import { commsSubscriptionsApi } from './commsSubscriptionsApi';
import {
  type SubscriptionPreferencesReply,
  type SubscriptionPreferencesUpdate,
  UPDATE_SUBSCRIPTION_PREFERENCES_COMMAND,
  VERIFY_COMM_COMMAND,
  type VerifyCommBody,
  type VerifyCommReply,
} from './endpoints';

const command =
  (command_name: string) =>
  <Body extends object>(body: Body) => ({
    url: `/${COMMS_BASE_URL}/${COMMAND}`,
    method: POST,
    body: { ...body, command_name },
  });

const { updateQueryData } = commsSubscriptionsApi.util;

export const commsCommandsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    updateCommsSubscriptionPreferences: build.mutation<void, SubscriptionPreferencesUpdate>({
      query: (update) => ({
        ...command(UPDATE_SUBSCRIPTION_PREFERENCES_COMMAND)(update),
        touches: [AUTHENTICATION_USER_CACHE_TAG],
        isDone: async (store, hasYes) => {
          const { getCommsSubscriptionPreferences } = commsSubscriptionsApi.endpoints;
          const args = { userId: update.user_id };
          const held = await readNow(store, getCommsSubscriptionPreferences, args);
          return changesOf(held, update).every(({ group, status }) =>
            group ? group.subscription_status === status : hasYes,
          );
        },
      }),
      extraOptions: { showErrorModal: false },
      async onQueryStarted(update, { dispatch, queryFulfilled }) {
        const isMade = await queryFulfilled.then(
          () => true,
          () => false,
        );
        if (!isMade) return;
        const held = { userId: update.user_id };
        dispatch(
          updateQueryData('getCommsSubscriptionPreferences', held, (preferences) =>
            mergePreferences(preferences, update),
          ),
        );
      },
    }),
    /** The customer's answer to a phone agent who asks whether it is them who call. */
    verifyIVRComm: build.mutation<VerifyCommReply, VerifyCommBody>({
      query: (answer) => ({
        ...command(VERIFY_COMM_COMMAND)(answer),
        headers: { [IDEMPOTENCY_KEY_HEADER]: answer.idempotency_key },
      }),
    }),
  }),
});

export const { useUpdateCommsSubscriptionPreferencesMutation, useVerifyIVRCommMutation } =
  commsCommandsApi;

/** Writes into the held preferences what an update changes of them; it adds nothing they lack. */
export function mergePreferences(
  held: SubscriptionPreferencesReply,
  update: SubscriptionPreferencesReply,
) {
  for (const { group, status } of changesOf(held, update)) {
    if (group) group.subscription_status = status;
  }
}

/** The groups that an update is about, where they are held, with their new status. */
const changesOf = (held: SubscriptionPreferencesReply, update: SubscriptionPreferencesReply) =>
  update.subscription_details.flatMap(({ channel, subscription_group_details }) => {
    const groups = held.subscription_details.find(
      (detail) => detail.channel === channel,
    )?.subscription_group_details;
    return subscription_group_details.map(({ group_name, subscription_status: status }) => ({
      group: groups?.find((one) => one.group_name === group_name),
      status,
    }));
  });
