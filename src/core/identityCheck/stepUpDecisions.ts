/*
 * Adds two endpoints to the shared `vantuApi`: a mutation that posts the command to start an
 * identity verification, and a query that reads the state of one decision. Being injected, they
 * use the cache and middleware of that API, and the hooks exported at the end are generated from
 * the endpoint names.
 */
import { ASKED_ONCE, COMMAND, POST, RISK_BASE_URL } from '@/core/api/constants/generalConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { vantuApi } from '@/core/api/families/vantuApi';
import { createUuid } from '@/platform/createUuid';
import {
  type IdentityVerificationReply,
  START_IDENTITY_VERIFICATION_COMMAND,
  STEP_UP_DECISION_STATE_PATH,
  type StartIdentityVerificationBody,
  type StepUpDecisionReply,
} from './endpoints';

/** For actions that the risk service allows only once the customer's identity is verified. */
export const stepUpDecisions = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    startIdentityVerification: build.mutation<
      IdentityVerificationReply,
      StartIdentityVerificationBody
    >({
      // The key is made while the request is built, so two starts carry different keys.
      // `command_name` follows the spread and so wins over an argument of the same name.
      query: (args) => ({
        url: `/${RISK_BASE_URL}/${COMMAND}`,
        method: POST,
        headers: { [IDEMPOTENCY_KEY_HEADER]: createUuid() },
        body: { ...args, command_name: START_IDENTITY_VERIFICATION_COMMAND },
      }),
    }),
    getStepUpDecision: build.query<StepUpDecisionReply, { decision_id: string }>({
      // Encoding keeps the id within one path segment: `a/b` becomes `a%2Fb`.
      query: ({ decision_id }) =>
        `/${RISK_BASE_URL}${STEP_UP_DECISION_STATE_PATH}/${encodeURIComponent(decision_id)}`,
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const { useStartIdentityVerificationMutation, useGetStepUpDecisionQuery } = stepUpDecisions;
