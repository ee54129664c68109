import { addStrings } from '@/core/strings/stringTable';

/** Words that several parts of onboarding use. */
addStrings({
  frontPorchHeaderTitle: 'What would you like to start with?',
});
