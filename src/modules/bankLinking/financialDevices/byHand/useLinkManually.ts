import { valibotResolver } from '@hookform/resolvers/valibot';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { explainFailure } from '@/core/api/explainFailure';
import { accountNumberSchema, routingNumberSchema } from '@/core/forms/schemas/codeSchemas';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAddBankAccountDeviceManuallyMutation } from '@/domain/financialDevices/financialDevicesApi';
import { useLinkingScreen } from '../useLinkingScreen';
import '../strings';

const logger = new EnhancedLogger({ namespace: 'FinancialDevices', teamTag: 'MONEY' });

const schema = v.object({ ...accountNumberSchema.entries, ...routingNumberSchema.entries });

/** The form for an account's numbers, and what becomes of it. */
export function useLinkManually(openedFromSheet?: boolean) {
  const form = useForm({
    resolver: valibotResolver(schema),
    defaultValues: { accountNumber: '', routingNumber: '' },
    mode: 'onTouched',
  });
  const { finish } = useLinkingScreen(openedFromSheet);
  const [add] = useAddBankAccountDeviceManuallyMutation();
  const failure = useModal();
  const [explanation, setExplanation] = useState<ReturnType<typeof explainFailure>>();
  const runOneAtATime = useOneAtATime();
  useLoader({ isLoading: form.formState.isSubmitting });

  const send = form.handleSubmit(async ({ accountNumber, routingNumber }) => {
    const { data, error } = await add({
      account_number: accountNumber,
      routing_number: routingNumber,
    });
    const device = data?.data[0];
    if (device) return finish(device);
    logger.error('Unable to add bank account manually', { error });
    setExplanation(
      explainFailure(error, templateTs1('commandThingLinkedAccounts'), {
        headerText: templateTs1('financialDeviceLinkBankManuallyErrorTitle'),
        subheaderText: templateTs1('financialDeviceLinkBankManuallyErrorSubtitle'),
      }),
    );
    failure.open();
  });
  return { form, submit: () => runOneAtATime(send), failure: { ...failure, ...explanation } };
}
