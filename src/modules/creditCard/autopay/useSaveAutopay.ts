import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { explainFailure } from '@/core/api/explainFailure';
import { useFailureDialog } from '@/core/dialogs/useFailureDialog';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useSetUpAutopayMutation,
  useUnenrollAutopayMutation,
} from '@/domain/creditCard/creditCardApi';
import { getConfirmationMessages, readDueDate } from './autopayMessages';
import type { AutopayForm } from './useAutopayForm';
import type { useAutopaySettings } from './useAutopaySettings';
import './strings';

type Settings = Pick<
  ReturnType<typeof useAutopaySettings>,
  'autopayEnabled' | 'ccAccountId' | 'dueDate'
>;
type Message = { title: string; body: string };

/** Turns autopay on, changes it and turns it off, and tells how that ended. */
export function useSaveAutopay(settings: Settings, form: AutopayForm) {
  const { autopayEnabled = false, ccAccountId: account_id, dueDate } = settings;
  const { autopayType, otherAmount } = form;
  const [setUp, { isLoading: isSaving }] = useSetUpAutopayMutation();
  const [unenroll, { isLoading: isTurningOff }] = useUnenrollAutopayMutation();
  const runAlone = useOneAtATime();
  const toast = useToast();
  const navigation = useNavigation();
  const confirmation = useMessage();
  const turnOffDialog = useMessage();
  const failure = useFailureDialog('CreditCard');

  const messages = (operationType: 'enroll' | 'update' | 'off') =>
    getConfirmationMessages({
      ...readDueDate(dueDate),
      operationType,
      balanceType: autopayType,
      otherAmount,
    });

  const save = () =>
    runAlone(async () => {
      const financial_device_id = form.picker.selectedDevice?.financial_device_id;
      if (!financial_device_id || !account_id || !form.isComplete) return;
      const operation = autopayEnabled ? 'update' : 'enroll';
      try {
        await setUp({
          account_id,
          financial_device_id,
          autopay_type: autopayType,
          amount: otherAmount,
        }).unwrap();
        const message = messages(operation);
        // Whoever has gone on meanwhile hears of it wherever they are.
        if (navigation.isFocused()) confirmation.tell(message);
        else toast.show({ header: message.title, product: 'CreditCard' });
      } catch (error) {
        const explanation = explainFailure(error, templateTs1('commandThingAutopay'), {
          headerText: templateTs1('creditCardAutopayErrorTitle'),
          subheaderText: templateTs1('creditCardAutopayErrorBody'),
        });
        failure.tell(explanation);
      }
    });

  const turnOff = () =>
    runAlone(async () => {
      if (!account_id) return;
      const { error } = await unenroll({ account_id });
      if (error) return;
      toast.show({ header: templateTs1('creditCardAutopayIsOff'), product: 'CreditCard' });
    });

  return {
    save,
    isSaving,
    askToTurnOff: () => turnOffDialog.tell(messages('off')),
    turnOff,
    isTurningOff,
    confirmation,
    turnOffDialog,
    failure,
  };
}

/** A message keeps its words while it leaves. */
function useMessage() {
  const { isVisible, open, close } = useModal();
  const [message, setMessage] = useState<Message>({ title: '', body: '' });
  const tell = (next: Message) => {
    setMessage(next);
    open();
  };
  return { ...message, isVisible, tell, close };
}
