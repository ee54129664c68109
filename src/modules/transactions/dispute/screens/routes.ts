/*
 * Lists the form's screens with the params each one takes, so that navigating with wrong or
 * missing params fails to compile. The entry point takes none, as its question comes from the form
 * state.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { DisputeIntakeQuestion } from '@/domain/disputes/endpoints';
import type { MessageResult } from '../form/useTransactionDisputeFormSubmit';

export type DisputeRoutes = {
  TransactionDisputeEntryPoint: undefined;
  TransactionDisputeQuestion: { formQuestion: DisputeIntakeQuestion };
  TransactionDisputeInfo: MessageResult;
};

export type DisputeScreenProps<Name extends keyof DisputeRoutes> = NativeStackScreenProps<
  DisputeRoutes,
  Name
>;
