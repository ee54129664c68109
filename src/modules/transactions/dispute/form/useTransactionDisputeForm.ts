import { createContext, useContext } from 'react';
import type { SelectOptionPayload, TransactionDisputeFormState } from './formReducer';
import type { useSubmission } from './useSubmission';

type TransactionDisputeForm = {
  formState: TransactionDisputeFormState;
  isFormLoading: boolean;
  /** For when no questionnaire came. */
  reloadForm: () => void;
  selectOption: (payload: SelectOptionPayload) => void;
  submission: ReturnType<typeof useSubmission>;
  /** A reply may come after the form has closed, and isn't for whoever is signed in by then. */
  isDropped: () => boolean;
};

export const TransactionDisputeFormContext = createContext<TransactionDisputeForm | undefined>(
  undefined,
);

export function useTransactionDisputeForm(): TransactionDisputeForm {
  const form = useContext(TransactionDisputeFormContext);
  if (!form) {
    throw new Error(
      'useTransactionDisputeForm must be used within a TransactionDisputeFormProvider',
    );
  }
  return form;
}
