import { COMMAND, COMMS_BASE_URL, POST } from '@/core/api/constants/generalConstants';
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

const succeeds = (request: Promise<unknown>) =>
  request.then(
    () => true,
    () => false,
  );

const { updateQueryData } = commsSubscriptionsApi.util;

const commsCommandsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    updateCommsSubscriptionPreferences: build.mutation<void, SubscriptionPreferencesUpdate>({
      query: command(UPDATE_SUBSCRIPTION_PREFERENCES_COMMAND),
      extraOptions: { showErrorModal: false },
      async onQueryStarted(update, { dispatch, queryFulfilled }) {
        if (!(await succeeds(queryFulfilled))) return;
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
      query: command(VERIFY_COMM_COMMAND),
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
  for (const { channel, subscription_group_details } of update.subscription_details) {
    const groups = held.subscription_details.find(
      (detail) => detail.channel === channel,
    )?.subscription_group_details;
    for (const { group_name, subscription_status } of subscription_group_details) {
      const group = groups?.find((one) => one.group_name === group_name);
      if (group) group.subscription_status = subscription_status;
    }
  }
}
