import { addStrings } from '@/core/strings/stringTable';

addStrings({
  attPromptTitle: 'May we learn which ads work?',
  attPromptSubtitle:
    'Your phone asks next. Either answer is fine, and your account works the same.',
});
