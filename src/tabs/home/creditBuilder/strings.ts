/*
 * Registers the tab and settings texts as a side effect of being imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderSettingsAction: 'Credit Builder settings',
  creditBuilderTabAccount: 'Credit Builder',
  creditBuilderTabScore: 'Credit Score',
});
