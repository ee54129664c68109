import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { Settling } from '../../../framework/Settling.ts';

/** What covers a purchase that checking can't pay; tests may change how it behaves. */
export const protectionsOf = perCustomer(({ clock }: Customer) => ({
  /** So many reads of the records still tell what was before. */
  readsUntilShown: 1,
  /** Savings are set aside for a purchase, so that the backup can't be turned off. */
  hasBackupHold: false,
  changes: new Settling(clock, undefined),
}));

/** Makes a change that readers of the records see only after a while. */
export function changeLater(customer: Customer, change: () => void) {
  const { changes, readsUntilShown } = protectionsOf(customer);
  changes.change(() => void change(), { afterReads: readsUntilShown });
}

export const countRead = (customer: Customer) => protectionsOf(customer).changes.read();

export function refuseDuringHold(customer: Customer) {
  if (!protectionsOf(customer).hasBackupHold) return;
  throw typeError(409, 'BACKUP_IN_USE', {
    display_data: {
      title: 'Savings Backup is in use',
      description: 'It covers a purchase right now. You can turn it off once that has settled.',
    },
  });
}
