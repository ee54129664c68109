import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LostReplyError } from '@/domain/transfers/execution/lostReplies';
import '../strings';

/** What the customer hears when the bank gave no verdict on a check that was sent to it. */
export const explainCheckError = (error: unknown): ErrorModalPayload =>
  explain(
    'remoteCheckDepositNotMadeHeader',
    isReplyLost(error) || isNotSent(error)
      ? 'remoteCheckDepositUnreachedSubheader'
      : 'remoteCheckDepositRefusedSubheader',
  );

/** The same for a check that was in doubt, and that the customer asked about. */
export const explainDoubtError = (error: unknown): ErrorModalPayload =>
  error instanceof LostReplyError
    ? explain('remoteCheckDepositStillInDoubtHeader', 'remoteCheckDepositStillInDoubtSubheader')
    : explain('remoteCheckDepositNotFoundHeader', 'remoteCheckDepositNotFoundSubheader');

const explain = (header: string, subheader: string): ErrorModalPayload => ({
  headerText: templateTs1(header),
  subheaderText: templateTs1(subheader),
  product: 'Cash',
});
