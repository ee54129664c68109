import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGenerateTransactionDisputeFormMutation } from '@/domain/disputes/disputesApi';
import type { DisputedPurchase } from '../../routes';
import {
  type SelectOptionPayload,
  type TransactionDisputeFormState,
  useFormReducer,
} from './formReducer';
import { useSubmission } from './useSubmission';

export const logger = baseLogger.extend('Transactions Dispute Form');

type TransactionDisputeForm = {
  formState: TransactionDisputeFormState;
  isFormLoading: boolean;
  /** For when no questionnaire came. */
  reloadForm: () => void;
  selectOption: (payload: SelectOptionPayload) => void;
  submission: ReturnType<typeof useSubmission>;
  /** The one that the customer comes from. */
  purchase?: DisputedPurchase;
  /** A reply may come after the form has closed, and isn't for whoever is signed in by then. */
  isDropped: () => boolean;
};

type Props = PropsWithChildren<Pick<TransactionDisputeForm, 'purchase'>>;

const TransactionDisputeFormContext = createContext<TransactionDisputeForm | undefined>(undefined);

/** Holds one form. Its claim and its answers are one customer's: the next one starts afresh. */
export function TransactionDisputeFormProvider({ children, ...opening }: Props) {
  const userId = useAppSelector(selectUserId);
  const [openedBy] = useState(userId);
  const purchase = userId === openedBy ? opening.purchase : undefined;
  const [formState, dispatch] = useFormReducer();
  const [generateForm] = useGenerateTransactionDisputeFormMutation();
  const [isFormLoading, setIsFormLoading] = useState(true);
  const submission = useSubmission();
  const opened = useRef<{ userId: string; hasForm: boolean }>(undefined);
  const isDropped = () => opened.current?.userId !== userId;

  const loadForm = async () => {
    setIsFormLoading(true);
    if (!userId) return;
    const { data, error } = await generateForm({ userId });
    if (isDropped() || opened.current?.hasForm) return;
    setIsFormLoading(false);
    if (data?.questionnaire) {
      opened.current = { userId, hasForm: true };
      const { questionnaire: form, claim_id: claimId } = data;
      dispatch({ type: 'SET_FORM', payload: { form, claimId, pocketId: purchase?.pocketId } });
    } else {
      logger.error('TransactionDisputeFormProvider - Error generating transaction dispute form', {
        error,
      });
    }
  };

  const start = useEffectEvent(() => {
    submission.moveTo('open');
    void loadForm();
  });
  useLayoutEffect(() => {
    opened.current = { userId, hasForm: false };
    start();
    return () => {
      logger.debug('TransactionDisputeFormProvider - UNMOUNT: Clearing form');
      opened.current = undefined;
      dispatch({ type: 'CLEAR_FORM' });
    };
  }, [userId, dispatch]);

  const selectOption = (payload: SelectOptionPayload) => {
    if (!submission.isLocked()) dispatch({ type: 'SELECT_OPTION', payload });
  };

  return (
    <TransactionDisputeFormContext
      value={{
        formState,
        isFormLoading: isFormLoading && !formState.form,
        reloadForm: loadForm,
        selectOption,
        submission,
        purchase,
        isDropped,
      }}
    >
      {children}
    </TransactionDisputeFormContext>
  );
}

export function useTransactionDisputeForm(): TransactionDisputeForm {
  const form = useContext(TransactionDisputeFormContext);
  if (!form) {
    throw new Error(
      'useTransactionDisputeForm must be used within a TransactionDisputeFormProvider',
    );
  }
  return form;
}
