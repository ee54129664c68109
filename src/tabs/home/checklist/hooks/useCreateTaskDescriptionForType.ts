import { toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ChecklistTask } from '@/domain/activationChecklist/endpoints';
import { getChecklistTaskDescription } from '../rules/getChecklistTaskDescription';
import { useETACardArrival } from './useETACardArrival';
import '@/domain/activationChecklist/strings';

/** Gives what stands under a task's title: the back end's words, or ours for tasks that need some. */
export function useCreateTaskDescriptionForType(tasks: ChecklistTask[]) {
  const arrival = useETACardArrival();

  return (taskType: string): string | undefined => {
    const description = getChecklistTaskDescription(tasks, taskType);
    if (description) return description;
    if (taskType === 'make-a-purchase') {
      return templateTs1('activationChecklistMakePurchaseSubheader');
    }
    if (taskType !== 'activate-card') return undefined;
    return arrival
      ? templateTs1('activationChecklistCardArrivalETA', {
          eta: toDateFormat(arrival, 'lt_month_sn_day_lex'),
        })
      : templateTs1('activationChecklistCardArrivalArrived');
  };
}
