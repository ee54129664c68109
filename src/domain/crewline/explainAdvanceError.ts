import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LostReplyError } from '@/domain/transfers/execution/lostReplies';
import { OfflineError } from '@/domain/transfers/execution/makeOnce';
import { RepeatedTransferError } from '@/domain/transfers/execution/openVisit';
import './strings';

/** What the customer hears of an advance that wasn't paid, or that may have been. */
export function explainAdvanceError(error: unknown): ErrorModalPayload {
  const [header, subheader] = textKeysFor(error);
  return {
    headerText: templateTs1(header),
    subheaderText: templateTs1(subheader),
    buttonText: templateTs1('ok'),
    product: 'Wallet',
  };
}

function textKeysFor(error: unknown): [header: string, subheader: string] {
  if (error instanceof RepeatedTransferError) {
    return error.isMade
      ? ['fennixAlreadyPaidHeader', 'fennixAlreadyPaidText']
      : ['fennixUnderWayHeader', 'fennixUnderWayText'];
  }
  if (error instanceof LostReplyError) {
    return ['fennixUnknownHeader', error.isNotSeen ? 'fennixNotSeenText' : 'fennixUnknownText'];
  }
  return [
    'fennixNotPaidHeader',
    error instanceof OfflineError ? 'fennixOfflineText' : 'fennixDepositCreateAdvanceFailSubtitle',
  ];
}
