import { readMember } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { BaseError } from '@/core/errors/ClientError';
import { explainEndedSession } from '@/core/signIn/leaveSession';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  AcceptTermsAndConditionsFailedError,
  ApplicationExpiredError,
  NewTermsError,
  NotSavedError,
} from '../onboardingErrors';
import '../strings';

/** Nobody could tell whether an application arrived. The next try looks first, and sends none twice. */
export class ApplicationInDoubtError extends BaseError {
  override readonly name = 'ApplicationInDoubtError';

  constructor() {
    super({ message: 'Nobody knows yet if the application arrived' });
  }
}

/** For the failure of whatever sends an application: tells a refusal from not knowing. */
export function failedToSend(error: unknown): never {
  throw isReplyLost(error) ? new ApplicationInDoubtError() : error;
}

/** What the error modal says when an application couldn't be sent; nothing where its usual words do. */
export function explainUnsent(error: unknown) {
  if (isNotSent(error)) return explainFailure(error);
  if (readMember(error, 'status') === 401) return explainEndedSession();
  if (error instanceof ApplicationInDoubtError) {
    return {
      headerText: templateTs1('applicationInDoubtHeader'),
      subheaderText: templateTs1('applicationInDoubtText'),
    };
  }
  if (error instanceof NewTermsError) {
    return {
      headerText: templateTs1('newTermsHeader'),
      subheaderText: templateTs1('newTermsSubheader'),
    };
  }
  if (error instanceof ApplicationExpiredError) {
    return {
      headerText: templateTs1('applicationExpiredHeader'),
      subheaderText: templateTs1('applicationExpiredSubheader'),
    };
  }
  // The general message would have them send the same again.
  if (error instanceof NotSavedError) {
    return {
      headerText: templateTs1('detailsRefusedTitle'),
      subheaderText: templateTs1('detailsRefusedText', {
        details: error.fields.map((field) => templateTs1(`detail_${field}`)).join(', '),
      }),
    };
  }
  return error instanceof AcceptTermsAndConditionsFailedError
    ? {
        headerText: templateTs1('onboardingTermsFailedHeader'),
        subheaderText: templateTs1('onboardingTermsFailedSubheader'),
      }
    : undefined;
}

/** The same for one that has arrived, and isn't decided in the time that anybody would wait. */
export const explainUndecided = () => ({
  headerText: templateTs1('applicationUndecidedHeader'),
  subheaderText: templateTs1('applicationUndecidedText'),
});
