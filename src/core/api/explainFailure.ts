import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { addStrings } from '@/core/strings/stringTable';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isNotSent, isReplyLost } from './lostReply';

addStrings({
  commandRefusedText: 'We couldn’t update ${thing}. Please try again in a moment.',
  commandUnknownHeader: 'We’re not sure that worked',
  commandUnknownText:
    'We didn’t get an answer. It may have worked all the same, so take a look before you try again.',
  commandUnknownThingText: 'We didn’t get an answer. Check ${thing} before you try again.',
});

/**
 * What the error modal says of a command that failed. A flow adds words of its own only where it knows
 * more, such as why it was refused.
 * @param thing What the command was to change: "your card".
 */
export function explainFailure(
  error: unknown,
  thing?: string,
): Pick<ErrorModalPayload, 'headerText' | 'subheaderText'> | undefined {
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
  return thing ? { subheaderText: templateTs1('commandRefusedText', { thing }) } : undefined;
}
