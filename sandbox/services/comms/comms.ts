import { COMMS_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  COMMS_PATHS,
  type CommunicationStatusReply,
  type SubscriptionDetail,
  type SubscriptionGroupStatusReply,
  type SubscriptionPreferencesReply,
  type SubscriptionPreferencesUpdate,
  UPDATE_SUBSCRIPTION_PREFERENCES_COMMAND,
  VERIFY_COMM_COMMAND,
  type VerifyCommBody,
  type VerifyCommReply,
} from '../../../src/core/comms/endpoints.ts';
import { perCustomer } from '../../framework/perState.ts';
import { type CustomerCall, get } from '../../framework/route.ts';
import { command, commandRoute, type Service } from '../../framework/service.ts';
import { groupsLeftBy } from '../messaging/pushGroups.ts';

/** A back end may leave out the entry for push messages. */
const makePush = (): SubscriptionDetail => ({
  channel: 'PUSH',
  subscription_status: 'OPT_IN',
  subscription_group_details: [
    { group_name: 'PUSH_OFFER_UPDATES', subscription_status: 'SUBSCRIBED' },
  ],
});

/** Which offers and updates the customer wants to hear of. */
const preferencesOf = perCustomer(
  ({ getsBareReplies }): SubscriptionPreferencesReply => ({
    subscription_details: [
      { channel: 'EMAIL', subscription_status: 'SUBSCRIBED', subscription_group_details: [] },
      ...(getsBareReplies ? [] : [makePush()]),
    ],
  }),
);

const updatePreferences = command<SubscriptionPreferencesUpdate>(
  UPDATE_SUBSCRIPTION_PREFERENCES_COMMAND,
  ({ customer, body }) => {
    for (const update of body.subscription_details) {
      const held = preferencesOf(customer).subscription_details.find(
        ({ channel }) => channel === update.channel,
      );
      for (const group of update.subscription_group_details) {
        const heldGroup = held?.subscription_group_details.find(
          ({ group_name }) => group_name === group.group_name,
        );
        Object.assign(heldGroup ?? {}, group);
      }
      if (held && update.subscription_status) held.subscription_status = update.subscription_status;
    }
  },
);

/** A phone agent's question whether it's the customer who calls: its answer, and until when it has time. */
type CallQuestion = { answer?: 'APPROVED' | 'DENIED'; endsAt: number };

const TIME_TO_ANSWER_MS = 10 * 60_000;

const callQuestionsOf = perCustomer(() => new Map<string, CallQuestion>());

/** Nobody calls the stand-in, so a question is put when the app first asks for it. */
function callQuestionOf({ customer, state }: Pick<CustomerCall, 'customer' | 'state'>, key = '') {
  const questions = callQuestionsOf(customer);
  const now = state.clock.now();
  const question = questions.get(key) ?? { endsAt: now + TIME_TO_ANSWER_MS };
  questions.set(key, question);
  return { question, isExpired: !question.answer && now >= question.endsAt };
}

const verifyComm = command<VerifyCommBody, VerifyCommReply>(VERIFY_COMM_COMMAND, (call) => {
  const { response, idempotency_key } = call.body;
  const { question, isExpired } = callQuestionOf(call, idempotency_key);
  if (isExpired) return { status: 'EXPIRED' };
  question.answer ??= response === 'DENY' ? 'DENIED' : 'APPROVED';
  return { status: question.answer };
});

export const comms: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${COMMS_BASE_URL}`,
  routes: [
    get<SubscriptionPreferencesReply>(COMMS_PATHS.SUBSCRIPTION_PREFERENCES, ({ customer }) =>
      preferencesOf(customer),
    ),
    get<SubscriptionGroupStatusReply>(
      COMMS_PATHS.SUBSCRIPTION_GROUP_STATUS,
      ({ customer, query }) => {
        const hasLeft = groupsLeftBy(customer).has(query.subscription_group_id ?? '');
        const status = hasLeft ? 'Unsubscribed' : 'Subscribed';
        return { message: 'success', status: { [customer.userId ?? '']: status } };
      },
    ),
    get<CommunicationStatusReply>(COMMS_PATHS.COMMUNICATION_STATUS, (call) => {
      const { question, isExpired } = callQuestionOf(call, call.query.idempotency_key);
      if (isExpired) return { status: 'EXPIRED' };
      return {
        status: question.answer === 'APPROVED' ? 'VERIFIED' : (question.answer ?? 'PENDING'),
      };
    }),
    commandRoute([updatePreferences, verifyComm]),
  ],
};
