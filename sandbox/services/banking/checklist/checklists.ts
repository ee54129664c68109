import type {
  BankingActivationChecklist,
  ChecklistCommandBody,
} from '../../../../src/domain/activationChecklist/endpoints';
import { CHECKLIST_PATHS } from '../../../../src/domain/activationChecklist/endpoints.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, post, type Route } from '../../../framework/route.ts';
import { DAY_IN_MS } from '../calendar.ts';
import { checklistTasksOf } from './checklistTasks.ts';

const DAYS_TO_FINISH = 14;

type Checklist = { id: string; endsAt: number; isEnrolled: boolean; isDismissed: boolean };

/** Customers who have nothing but the checking account are asked to get to know it. */
const checklistOf = perCustomer(({ situation, userId, clock }): Checklist | undefined =>
  situation === 'checking only'
    ? {
        id: `checklist-${userId}`,
        endsAt: clock.now() + DAYS_TO_FINISH * DAY_IN_MS,
        isEnrolled: false,
        isDismissed: false,
      }
    : undefined,
);

function requireChecklist(customer: Customer, { checklist_id }: ChecklistCommandBody): Checklist {
  const checklist = checklistOf(customer);
  if (checklist?.id !== checklist_id) throw notFound('CHECKLIST_NOT_FOUND');
  return checklist;
}

function toReply(customer: Customer, checklist: Checklist): BankingActivationChecklist {
  const tasks = checklistTasksOf(customer);
  const completed = tasks.filter(({ is_completed }) => is_completed).length;
  const isFinished = completed === tasks.length;
  const display = isFinished
    ? { subheader: 'You finished every step.', cta_text: 'Done' }
    : {
        subheader: 'Finish these steps in time for a $25 bonus.',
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
    bonus_amount: 25,
  };
}

export const checklistRoutes: Route[] = [
  get<BankingActivationChecklist[]>(CHECKLIST_PATHS.CHECKLISTS, ({ customer }) => {
    const checklist = checklistOf(customer);
    return checklist ? [toReply(customer, checklist)] : [];
  }),
  post<ChecklistCommandBody>(CHECKLIST_PATHS.ENROLL, ({ customer, body }) => {
    requireChecklist(customer, body).isEnrolled = true;
  }),
  post<ChecklistCommandBody>(CHECKLIST_PATHS.DISMISS, ({ customer, body }) => {
    requireChecklist(customer, body).isDismissed = true;
  }),
];
