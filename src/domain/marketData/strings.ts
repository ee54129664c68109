import { addStrings } from '@/core/strings/stringTable';

addStrings({ performanceUp: 'Up', performanceDown: 'Down' });
