import type { ChecklistTask } from '@/domain/activationChecklist/endpoints';

export const getChecklistTaskDescription = (tasks: ChecklistTask[], taskType: string) =>
  tasks.find(({ client_key }) => client_key === taskType)?.description;
