import { createSelector } from '@reduxjs/toolkit';
import { getUserTermsAndConditionsSelect } from './getUserTermsAndConditions';
import type { TermsDocument } from './TermsDocument';
import { CREDIT_SCORE_REQUIRED_TC_NAME } from './termsDocumentNames';

/** The newest document that credit score enrolment requires; an empty record when there is none. */
export const getCreditScoreRequiredTCsSelect = createSelector(
  getUserTermsAndConditionsSelect,
  (documents): Partial<TermsDocument> | undefined =>
    documents
      ?.filter(({ name }) => name === CREDIT_SCORE_REQUIRED_TC_NAME)
      .reduce<Partial<TermsDocument>>(
        (newest, document) => (document.version >= (newest.version ?? 0) ? document : newest),
        {},
      ),
);
