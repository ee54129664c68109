/*
 * Sends an account's numbers and takes one of two ways. A device in the answer goes to finish;
 * otherwise the error is logged and explained through failure, which the screen's dialog shows.
 */
import type { BankNumbers } from '@/components/bankNumbers/BankNumbersPage';
import { explainFailure } from '@/core/api/explainFailure';
import { useFailureDialog } from '@/core/dialogs/useFailureDialog';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAddBankAccountDeviceManuallyMutation } from '@/domain/financialDevices/financialDevicesApi';
import { useLinkingScreen } from '../useLinkingScreen';
import '../strings';

const logger = new EnhancedLogger({ namespace: 'FinancialDevices', teamTag: 'MONEY' });

/** Adds the account with these numbers, and says what became of it. */
export function useLinkManually(openedFromSheet?: boolean) {
  const { finish } = useLinkingScreen(openedFromSheet);
  const [add] = useAddBankAccountDeviceManuallyMutation();
  const failure = useFailureDialog('Cash');

  const link = async ({ accountNumber, routingNumber }: BankNumbers) => {
    const { data, error } = await add({
      account_number: accountNumber,
      routing_number: routingNumber,
    });
    // Just the first entry of the list counts. A failed call has no data and an empty list has no
    // first entry, so both give undefined and go on to the failure below.
    const device = data?.data[0];
    if (device) return finish(device);
    // error is undefined when the call succeeded with an empty list. The numbers aren't passed to
    // the log.
    logger.error('Unable to add bank account manually', { error });
    failure.tell(
      explainFailure(error, templateTs1('commandThingLinkedAccounts'), {
        headerText: templateTs1('financialDeviceLinkBankManuallyErrorTitle'),
        subheaderText: templateTs1('financialDeviceLinkBankManuallyErrorSubtitle'),
      }),
    );
  };
  return { link, failure };
}
