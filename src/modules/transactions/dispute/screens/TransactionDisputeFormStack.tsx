/*
 * Puts the screens of the dispute form into a stack of their own, inside the provider that holds
 * the form. The entry point shows the first question, each further question is a new screen on
 * top, and the info screen shows a reply that came with a message. Since the provider is outside
 * the navigator, the screens share the answers and the submission, and these outlast any single
 * screen. The two question screens differ mainly in where their question comes from and how they
 * close the form.
 */
import { StackActions, type StaticScreenProps } from '@react-navigation/native';
import {
  baseNavigationHeaderOptionsWithCloseButton,
  closeButtonHeader,
} from '@/core/header/closeButtonHeaders';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { createStack } from '@/core/navigation/createStack';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransactionsRoutes } from '../../routes';
import {
  TransactionDisputeFormProvider,
  useTransactionDisputeForm,
} from '../form/TransactionDisputeFormProvider';
import type { DisputeRoutes, DisputeScreenProps } from './routes';
import { TransactionDisputeInfoScreen } from './TransactionDisputeInfoScreen';
import { TransactionDisputeScreenContent } from './TransactionDisputeScreenContent';
import { useFormExit } from './useFormExit';
import '../strings';

const Stack = createStack<DisputeRoutes>();

/** The dispute form, one question on each screen. No screen stays for another customer. */
export function TransactionDisputeFormStack({
  route,
}: StaticScreenProps<TransactionsRoutes['TransactionDisputeForm']>) {
  // Used as the navigationKey of the group: when it changes, React Navigation removes the group's
  // screens and starts again at the initial one. If Ann is at the second question when Bob signs
  // in, Bob sees the entry point.
  const userId = useAppSelector(selectUserId);
  return (
    <TransactionDisputeFormProvider purchase={route.params.purchase}>
      <Stack.Navigator
        initialRouteName="TransactionDisputeEntryPoint"
        screenOptions={{
          header: baseNavigationHeaderOptions,
          title: templateTs1('disputeIntakeFormHeader'),
        }}
      >
        <Stack.Group navigationKey={userId}>
          <Stack.Screen
            name="TransactionDisputeEntryPoint"
            component={TransactionDisputeEntryPointScreen}
            options={{ animation: 'slide_from_bottom' }}
          />
          <Stack.Screen
            name="TransactionDisputeQuestion"
            component={TransactionDisputeQuestionScreen}
            options={{
              animation: 'slide_from_right',
              header: baseNavigationHeaderOptionsWithCloseButton,
            }}
          />
          <Stack.Screen
            name="TransactionDisputeInfo"
            component={TransactionDisputeInfoScreen}
            options={{ animation: 'slide_from_bottom', header: closeButtonHeader }}
          />
        </Stack.Group>
      </Stack.Navigator>
    </TransactionDisputeFormProvider>
  );
}

function TransactionDisputeEntryPointScreen({
  navigation,
}: DisputeScreenProps<'TransactionDisputeEntryPoint'>) {
  const { formState, isFormLoading, selectOption } = useTransactionDisputeForm();
  // With no screen below this one in the form's stack, the pop is handled by the navigator around
  // it, which removes the whole form.
  const closeForm = () => navigation.pop();
  useFormExit({ closeForm });
  // closeForm also serves as onBeforeOpenUrl, since a pop after the web page had opened would take
  // away that page instead of the form.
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

function TransactionDisputeQuestionScreen({
  route,
  navigation,
}: DisputeScreenProps<'TransactionDisputeQuestion'>) {
  const { formState, selectOption } = useTransactionDisputeForm();
  // Goes to the parent because a pop in this stack would only lead back to the question before.
  // popToTop removes the form with whatever is above the parent's first screen.
  const closeForm = () => navigation.getParent()?.dispatch(StackActions.popToTop());
  useFormExit({ closeForm, showHeaderLeft: true });
  // The question comes from the route's params, so a screen further down keeps its own. It has to
  // be push here: navigate to the name of the current screen would change that screen's params
  // instead of adding one, and the way back would be lost.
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
