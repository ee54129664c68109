import type {
  ChecklistTask,
  ChecklistTaskType,
} from '../../../../src/domain/activationChecklist/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { TRN_CODE } from '../ledger/codes.ts';
import { entriesOf } from '../ledger/ledger.ts';
import { pocketsOf } from '../pockets/pockets.ts';
import { bankingUserOf } from '../users/bankingUser.ts';

type Step = Omit<ChecklistTask, 'client_key' | 'is_completed'> & {
  client_key: ChecklistTaskType;
  isDone: (customer: Customer) => boolean;
};

const hasEntry = (code: string) => (customer: Customer) =>
  entriesOf(customer).some(({ trn_code }) => trn_code === code);

/** Each is done once the account shows it. */
const STEPS: Step[] = [
  {
    client_key: 'make-a-purchase',
    title: 'Make a purchase',
    isDone: hasEntry(TRN_CODE.CARD_PURCHASE),
  },
  {
    client_key: 'debit-funding',
    title: 'Add money from a debit card',
    description: 'It’s there within minutes',
    isDone: hasEntry(TRN_CODE.CARD_FUNDING),
  },
  {
    client_key: 'direct-deposit',
    title: 'Set up direct deposit',
    description: 'Have your pay come straight to your account',
    isDone: (customer) => bankingUserOf(customer).is_direct_deposit_setup_completed,
  },
  {
    client_key: 'create-savings-goal',
    title: 'Create a savings goal',
    description: 'Put money aside for something you want',
    isDone: (customer) =>
      pocketsOf(customer).some(({ type, is_default }) => type === 'Saving' && !is_default),
  },
  {
    client_key: 'enable-pay-autosave',
    title: 'Save from every paycheck',
    description: 'Choose how much, we do the rest',
    isDone: (customer) =>
      pocketsOf(customer).some(({ pay_autosave_settings }) => pay_autosave_settings?.enabled),
  },
];

export const checklistTasksOf = (customer: Customer): ChecklistTask[] =>
  STEPS.map(({ isDone, ...task }) => ({ ...task, is_completed: isDone(customer) }));
