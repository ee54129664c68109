import { addStrings } from '@/core/strings/stringTable';

addStrings({
  activationChecklistCompletedTaskHeader: 'One more step done',
  activationChecklistCompletedTaskBody: 'You’ve finished ${completed} of ${total} steps.',
  activationChecklistCompletedAllHeader: 'All steps done',
  activationChecklistCompletedAllBody: 'You’re all set up.',
});
