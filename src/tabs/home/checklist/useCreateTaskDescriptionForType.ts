import { addDays } from 'date-fns/addDays';
import { currentDate, getStartOfDayInLocale } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ChecklistTask } from '@/domain/activationChecklist/endpoints';
import {
  selectIsLatestPhysicalCardOnItsWay,
  selectPhysicalCardDaysSinceOrdered,
} from '@/domain/bankingUser/bankingUserSelectors';
import { useGetBankingUserPhysicalCardQuery } from '@/domain/bankingUser/bankingUsersApi';
import './strings';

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
    if (!arrival) return templateTs1('activationChecklistCardArrivalArrived');
    // One that is late may come any day.
    return arrival < getStartOfDayInLocale(currentDate())
      ? undefined
      : templateTs1('activationChecklistCardArrivalETA', {
          eta: toDateFormat(arrival, 'lt_month_sn_day_lex'),
        });
  };
}

const getChecklistTaskDescription = (tasks: ChecklistTask[], taskType: string) =>
  tasks.find(({ client_key }) => client_key === taskType)?.description;

const DAYS_ON_THE_WAY = 10;

/** The day on which a card that was ordered should be there; none when no card is on its way. */
function useETACardArrival(): Date | undefined {
  const userId = useAppSelector(selectUserId);
  useGetBankingUserPhysicalCardQuery({ userId }, { skip: !userId });
  const isOnItsWay = useAppSelector(selectIsLatestPhysicalCardOnItsWay);
  const daysSinceOrdered = useAppSelector(selectPhysicalCardDaysSinceOrdered) ?? 0;
  return isOnItsWay ? addDays(currentDate(), DAYS_ON_THE_WAY - daysSinceOrdered) : undefined;
}
