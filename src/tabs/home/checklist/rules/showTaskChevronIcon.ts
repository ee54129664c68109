import type { ChecklistTask } from '@/domain/activationChecklist/endpoints';

/** Nothing opens for a purchase, which happens in a shop. */
export const showTaskChevronIcon = ({ is_completed, client_key }: ChecklistTask): boolean =>
  !is_completed && client_key !== 'make-a-purchase';
