import type { ChecklistTask } from '../endpoints';

export const getChecklistTaskDescription = (tasks: ChecklistTask[], taskType: string) =>
  tasks.find(({ client_key }) => client_key === taskType)?.description;
