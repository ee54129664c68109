import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import type { LoadEventState } from '@/core/analytics/ScreenLoadMiddleware';
import type { BankingActivationChecklist } from '@/domain/activationChecklist/endpoints';
import { tasksThatAppear } from '../rules/taskEvents';

export const useChecklistLoadEvent = (isLoading: boolean, checklist?: BankingActivationChecklist) =>
  useLoadEvent('AccountActivationChecklist', loadStateOf(isLoading, checklist));

function loadStateOf(isLoading: boolean, checklist?: BankingActivationChecklist): LoadEventState {
  if (isLoading) return { status: 'loading' };
  return checklist?.tasks
    ? { status: 'loaded', properties: tasksThatAppear(checklist.tasks) }
    : { status: 'disabled' };
}
