/*
 * Builds the mutations that complete, resend or cancel a customer's proof for a payment. Both
 * cancellations name the pockets and transactions tag, and with it the limits tag for their own
 * kind of payment; completing and resending name no tag. Apart from the cancellation of a card
 * push, they turn the error modal off, so their callers have to handle a failure.
 */
import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_DEBIT_OCT_LIMITS_CACHE_TAG,
  BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from './bankingCommandsOf';

/**
 * No hooks are taken from it here; callers can use its `endpoints`.
 */
export const verificationCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandVantuToVantuCancelCustomerVerification: command(
        'VANTU_TO_VANTU_CANCEL_CUSTOMER_VERIFICATION',
        {
          // The caller looks up what became of the payment before it speaks of a failure.
          showErrorModal: false,
          touches: [
            BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
            BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
          ],
        },
      ),
      bankingCommandDebitOctCompleteCustomerVerification: command(
        'DEBIT_OCT_COMPLETE_CUSTOMER_VERIFICATION',
        { showErrorModal: false },
      ),
      bankingCommandDebitOctResendVerificationCode: command('DEBIT_OCT_RESEND_VERIFICATION_CODE', {
        showErrorModal: false,
      }),
      bankingCommandDebitOctCancelCustomerVerification: command(
        'DEBIT_OCT_CANCEL_CUSTOMER_VERIFICATION',
        {
          touches: [
            BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
            BANKING_USER_DEBIT_OCT_LIMITS_CACHE_TAG,
          ],
        },
      ),
    };
  },
});
