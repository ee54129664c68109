import {
  type BankingActivationChecklist,
  CHECKLIST_PATHS,
  type ChecklistCommandBody,
  type ChecklistTask,
  type ChecklistTaskType,
} from '../../../../src/domain/activationChecklist/endpoints.ts';
import {
  LIFETIME_REWARD_TRN_CODES,
  TRN_CODE,
} from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { cameWith } from '../../../customers/cameWith.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { toCents } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, post, type Route } from '../../../framework/route.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { hasActivatedCard, hasCardToActivate } from '../cards/newCards.ts';
import { book, entriesOf } from '../ledger/ledger.ts';
import { checkingOf, holdsChecking, pocketsOf } from '../pockets/pockets.ts';
import { bankingUserOf } from '../users/bankingUser.ts';

type Step = Omit<ChecklistTask, 'client_key' | 'is_completed'> & {
  client_key: ChecklistTaskType;
  isDone: (customer: Customer) => boolean;
  /** Who has the step in a checklist that begins; everyone without it. */
  isFor?: (customer: Customer) => boolean;
};

const hasEntry = (code: string) => (customer: Customer) =>
  entriesOf(customer).some(({ trn_code }) => trn_code === code);

/** Each is done once the account shows it. */
const STEPS: Step[] = [
  {
    client_key: 'activate-card',
    title: 'Activate your card',
    description: 'As soon as it’s in your mailbox',
    isDone: hasActivatedCard,
    isFor: (customer) => hasCardToActivate(customer) || hasActivatedCard(customer),
  },
  {
    client_key: 'make-a-purchase',
    title: 'Make a purchase',
    isDone: hasEntry(TRN_CODE.CARD_PURCHASE),
  },
  {
    client_key: 'funding',
    title: 'Add money',
    description: 'From a debit card or another bank',
    isDone: (customer) =>
      hasEntry(TRN_CODE.CARD_FUNDING)(customer) || hasEntry(TRN_CODE.BANK_TRANSFER_IN)(customer),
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
    description: 'Choose how much, and we’ll do the rest',
    isDone: (customer) =>
      pocketsOf(customer).some(({ pay_autosave_settings }) => pay_autosave_settings?.enabled),
  },
];

const DAYS_TO_FINISH = 14;
const BONUS = 25;

type Checklist = {
  id: string;
  /** Decided when it begins: a card that is replaced later would come too late for the bonus. */
  steps: Step[];
  endsAt: number;
  isEnrolled: boolean;
  isDismissed: boolean;
  isPaid: boolean;
};

const isFinished = (customer: Customer, { steps }: Checklist) =>
  steps.every(({ isDone }) => isDone(customer));

const checklistsOf = perCustomer((): { current?: Checklist } => ({}));

export function startChecklist(customer: Customer): Checklist {
  const now = customer.clock.now();
  const checklist = {
    id: `checklist-${customer.userId}`,
    steps: STEPS.filter(({ isFor }) => isFor?.(customer) ?? true),
    endsAt: now + DAYS_TO_FINISH * DAY_IN_MS,
    isEnrolled: false,
    isDismissed: false,
    isPaid: false,
  };
  checklistsOf(customer).current = checklist;
  planBonus(customer, checklist, now + DAY_IN_MS);
  return checklist;
}

/** Whoever was sent a first card that they never had begins anew with the next one. */
export function awaitNextCard(customer: Customer) {
  const checklist = checklistsOf(customer).current;
  const isAwaited = checklist?.steps.some(({ client_key }) => client_key === 'activate-card');
  if (!checklist || !isAwaited || hasActivatedCard(customer)) return;
  const now = customer.clock.now();
  const wasOver = now >= checklist.endsAt;
  checklist.endsAt = now + DAYS_TO_FINISH * DAY_IN_MS;
  if (wasOver) planBonus(customer, checklist, now + DAY_IN_MS);
}

/** For whoever has done every step in time. */
function payBonus(customer: Customer, checklist: Checklist) {
  const checking = checkingOf(customer);
  const isLate = customer.clock.now() > checklist.endsAt;
  if (!checking || isLate || checklist.isPaid || !isFinished(customer, checklist)) return;
  checklist.isPaid = true;
  book(customer, checking, {
    description: 'Checklist bonus',
    category: 'Rewards',
    trn_code: LIFETIME_REWARD_TRN_CODES.PROMOTIONS,
    source_type: 'PROMOTION',
    cents: toCents(BONUS),
  });
}

/** Looks once a day, and at the end. Whoever leaves the checklist before its last step gives the bonus up. */
function planBonus(customer: Customer, checklist: Checklist, at: number) {
  plan(customer, at, () => {
    if (checklist.isDismissed || checklistsOf(customer).current !== checklist) return;
    payBonus(customer, checklist);
    if (checklist.isPaid || at >= checklist.endsAt) return;
    planBonus(customer, checklist, Math.min(at + DAY_IN_MS, checklist.endsAt));
  });
}

/** Who has nothing but the checking account, or has just opened it, is asked to get to know it. */
function checklistOf(customer: Customer): Checklist | undefined {
  if (!holdsChecking(customer)) return undefined;
  const held = checklistsOf(customer);
  const isNew = customer.situation === 'checking only' || !cameWith(customer, 'vantu_banking');
  if (isNew && !held.current) return startChecklist(customer);
  return held.current;
}

function requireChecklist(customer: Customer, { checklist_id }: ChecklistCommandBody): Checklist {
  const checklist = checklistOf(customer);
  if (checklist?.id !== checklist_id) throw notFound('CHECKLIST_NOT_FOUND');
  return checklist;
}

function toReply(customer: Customer, checklist: Checklist): BankingActivationChecklist {
  const tasks = checklist.steps.map(
    ({ isDone, isFor: _, ...task }): ChecklistTask => ({ ...task, is_completed: isDone(customer) }),
  );
  const completed = tasks.filter(({ is_completed }) => is_completed).length;
  const display = isFinished(customer, checklist)
    ? {
        subheader: `You finished every step. Your $${BONUS} bonus ${checklist.isPaid ? 'is in your account' : 'comes within a day'}.`,
        cta_text: 'Done',
      }
    : {
        subheader: `Finish these steps in time for a $${BONUS} bonus.`,
        cta_text: checklist.isEnrolled ? 'Continue' : 'Get started',
      };
  return {
    checklist_id: checklist.id,
    visible: !checklist.isDismissed,
    progress_status: checklist.isEnrolled ? 'IN_PROGRESS' : 'WAITING_ENROLLMENT',
    tasks,
    completed_tasks: completed,
    total_tasks: tasks.length,
    expire_in_days: Math.ceil((checklist.endsAt - customer.clock.now()) / DAY_IN_MS),
    expires_at: new Date(checklist.endsAt).toISOString(),
    client_display: { tile: { header: 'Get to know your account', ...display } },
    bonus_amount: BONUS,
  };
}

export const checklistsMayLack = ['tasks.description', 'expires_at', 'bonus_amount'];

export const checklistRoutes: Route[] = [
  get<BankingActivationChecklist[]>(CHECKLIST_PATHS.CHECKLISTS, ({ customer }) => {
    const checklist = checklistOf(customer);
    return checklist ? [toReply(customer, checklist)] : [];
  }),
  post<ChecklistCommandBody>(CHECKLIST_PATHS.ENROLL, ({ customer, body }) => {
    requireChecklist(customer, body).isEnrolled = true;
  }),
  post<ChecklistCommandBody>(CHECKLIST_PATHS.DISMISS, ({ customer, body }) => {
    const checklist = requireChecklist(customer, body);
    // What is finished and put away was earned.
    if (!checklist.isDismissed) payBonus(customer, checklist);
    checklist.isDismissed = true;
  }),
];
