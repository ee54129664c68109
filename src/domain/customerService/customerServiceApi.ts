/*
 * Adds two dispute mutations to the shared vantuApi and exports their hooks. Both post to the same
 * address through one helper, and command_name in the body tells the requests apart. Arguments
 * arrive in camel case and are sent in snake case.
 */
import { COMMAND, POST } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import {
  CUSTOMER_SERVICE,
  type DisputeIntakeForm,
  type DisputeIntakeSubmitResult,
  type DisputeQuestionnaireReply,
  type SubmitDisputeIntakeBody,
} from './endpoints';

type SubmitDisputeIntakeArgs = {
  form: DisputeIntakeForm;
  userId: string;
  pocketId?: string;
  claimId: string;
};

/**
 * The args are spread last, so one called command_name would replace the command.
 */
const command = (command_name: string, args: object) => ({
  url: `/${CUSTOMER_SERVICE}/${COMMAND}`,
  method: POST,
  body: { command_name, ...args },
});

const customerServiceApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    generateTransactionDisputeForm: build.mutation<DisputeQuestionnaireReply, { userId: string }>({
      query: ({ userId }) => command('CREATE_DISPUTE_INTAKE_QUESTIONNAIRE', { user_id: userId }),
    }),
    submitDisputeIntakeForm: build.mutation<DisputeIntakeSubmitResult, SubmitDisputeIntakeArgs>({
      // The helper takes any object, so it is the satisfies check that catches a misspelt or
      // missing field here.
      query: ({ form, userId, pocketId, claimId }) =>
        command('SUBMIT_DISPUTE_INTAKE_QUESTIONNAIRE', {
          user_id: userId,
          pocket_id: pocketId,
          claim_id: claimId,
          form,
          // A claim takes one form: the same again gets the first reply, another is refused.
          idempotency_key: claimId,
        } satisfies SubmitDisputeIntakeBody),
      // The form says itself whether the dispute was sent.
      extraOptions: { showErrorModal: false },
    }),
  }),
});

/**
 * RTK Query derives these names from the endpoints, so renaming an endpoint renames its hook.
 */
export const { useGenerateTransactionDisputeFormMutation, useSubmitDisputeIntakeFormMutation } =
  customerServiceApi;
