import {
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from '@/domain/banking/commands/bankingCommandsOf';
import { SEND_LIMITS_PATH, type VantuToVantuSendLimits } from './endpoints';

/** Callers tell the customer of a failure themselves. */
export const sendApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command, transfer } = bankingCommandsOf(build);
    const quiet = { showErrorModal: false };
    return {
      getUserVantuToVantuSendLimits: build.query<VantuToVantuSendLimits, { userId: string }>({
        query: ({ userId }) =>
          `/${BANKING_BASE_URL}${SEND_LIMITS_PATH.replace(':userId', encodeURIComponent(userId))}`,
        providesTags: [
          BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
          BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
        ],
        extraOptions: quiet,
      }),
      bankingCommandVantuToVantuInternalSend: transfer('VANTU_TO_VANTU_INTERNAL_SEND'),
      bankingCommandVantuToVantuExternalSend: transfer('VANTU_TO_VANTU_EXTERNAL_SEND'),
      bankingCommandVerifyInternalSend: command('VANTU_TO_VANTU_VERIFY_INTERNAL_SEND', quiet),
      bankingCommandVerifyExternalSend: command('VANTU_TO_VANTU_VERIFY_EXTERNAL_SEND', quiet),
      bankingCommandResendSendCode: command('VANTU_TO_VANTU_RESEND_VERIFICATION_CODE', quiet),
      bankingCommandVerifyRecipient: command('VANTU_TO_VANTU_VERIFY_RECIPIENT', quiet),
    };
  },
});

export const {
  useGetUserVantuToVantuSendLimitsQuery,
  useBankingCommandVerifyInternalSendMutation,
  useBankingCommandVerifyExternalSendMutation,
  useBankingCommandResendSendCodeMutation,
  useBankingCommandVerifyRecipientMutation,
} = sendApi;
