import { addStrings } from '@/core/strings/stringTable';

addStrings({
  activationChecklistCompletedTaskHeader: 'One more step done',
  activationChecklistCompletedTaskBody: '${completed} of ${total} steps are behind you.',
  activationChecklistCompletedAllHeader: 'All steps done',
  activationChecklistCompletedAllBody: 'You’re all set up.',
});
