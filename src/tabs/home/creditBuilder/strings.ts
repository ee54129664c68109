import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderTabAccount: 'Credit Builder',
  creditBuilderTabScore: 'Credit score',
});
