/*
 * Shows a question that follows from an earlier answer, taken from the route's params, with the
 * answers and the submission shared through the form context.
 */
import { StackActions } from '@react-navigation/native';
import { useTransactionDisputeForm } from '../form/useTransactionDisputeForm';
import type { DisputeScreenProps } from './routes';
import { TransactionDisputeScreenContent } from './TransactionDisputeScreenContent';
import { useFormExit } from './useFormExit';

export function TransactionDisputeQuestionScreen({
  route,
  navigation,
}: DisputeScreenProps<'TransactionDisputeQuestion'>) {
  const { formState, selectOption } = useTransactionDisputeForm();
  // Closes all the questions at once by clearing the parent stack down to its first screen. It
  // runs before a url is opened, or the web page would be cleared away too.
  const closeForm = () => navigation.getParent()?.dispatch(StackActions.popToTop());
  useFormExit({ closeForm, showHeaderLeft: true });
  return (
    <TransactionDisputeScreenContent
      formQuestion={route.params.formQuestion}
      isCompleted={formState.isCompleted}
      onSelectOption={selectOption}
      onNavigate={(formQuestion) => navigation.push('TransactionDisputeQuestion', { formQuestion })}
      onShowInfo={(result) => navigation.navigate('TransactionDisputeInfo', result)}
      onCloseForm={closeForm}
      onBeforeOpenUrl={closeForm}
    />
  );
}
