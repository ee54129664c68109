import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { addStrings } from '@/core/strings/stringTable';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isNotSent, isReplyLost } from './lostReply';

addStrings({
  commandRefusedText: 'We couldn’t update ${thing}. Please try again in a moment.',
  commandUnknownHeader: 'We’re not sure that worked',
  commandUnknownText: 'It may have worked anyway, so take a look before you try again.',
  commandUnknownThingText: 'It may have worked anyway. Check ${thing} before you try again.',
});

type Explanation = Pick<ErrorModalPayload, 'headerText' | 'subheaderText'>;

/**
 * What the error modal says of a command that failed.
 * @param thing What the command was to change: "your card".
 * @param refusal The words of a flow that knows more of a refusal, such as what may be wrong.
 */
export function explainFailure(
  error: unknown,
  thing?: string,
  refusal?: Explanation,
): Explanation | undefined {
  if (isNotSent(error)) {
    return {
      headerText: templateTs1('connectionErrorModalHeader'),
      subheaderText: templateTs1('connectionErrorModalMessage'),
    };
  }
  if (isReplyLost(error)) {
    return {
      headerText: templateTs1('commandUnknownHeader'),
      subheaderText: thing
        ? templateTs1('commandUnknownThingText', { thing })
        : templateTs1('commandUnknownText'),
    };
  }
  if (refusal) return refusal;
  return thing ? { subheaderText: templateTs1('commandRefusedText', { thing }) } : undefined;
}
