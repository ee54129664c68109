/*
 * Shows the first question of the dispute form, taken from the form state, and opens the next
 * question or the result on top of it.
 */
import { useTransactionDisputeForm } from '../form/useTransactionDisputeForm';
import type { DisputeScreenProps } from './routes';
import { TransactionDisputeScreenContent } from './TransactionDisputeScreenContent';
import { useFormExit } from './useFormExit';

export function TransactionDisputeEntryPointScreen({
  navigation,
}: DisputeScreenProps<'TransactionDisputeEntryPoint'>) {
  const { formState, isFormLoading, selectOption } = useTransactionDisputeForm();
  // This is the first screen of its stack, so there is nothing below it to pop, and the action
  // passes to the navigator around the form.
  const closeForm = () => navigation.pop();
  useFormExit({ closeForm });
  return (
    <TransactionDisputeScreenContent
      formQuestion={formState.initialQuestion}
      isCompleted={formState.isCompleted}
      isLoading={isFormLoading}
      onSelectOption={selectOption}
      onNavigate={(formQuestion) =>
        navigation.navigate('TransactionDisputeQuestion', { formQuestion })
      }
      onShowInfo={(result) => navigation.navigate('TransactionDisputeInfo', result)}
      onCloseForm={closeForm}
      onBeforeOpenUrl={closeForm}
    />
  );
}
