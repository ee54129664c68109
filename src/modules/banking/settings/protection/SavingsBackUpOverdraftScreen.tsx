/*
 * Fills ProtectionPage with the texts and analytics names for the page without an advance cell.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { ProtectionPage } from './ProtectionPage';
import '../strings';

const ANALYTICS = {
  learnMore: 'OverdraftLearnMoreButton',
  savingsBackup: 'SavingsBackupToggleButton',
  overdraft: 'OverdraftToggleButton',
};

/** For customers who aren't offered Tamlo Advance. */
export const SavingsBackUpOverdraftScreen = () => (
  <ProtectionPage explain={explain} analytics={ANALYTICS} testID="savings-backup-overdraft" />
);

/**
 * Exported because the settings screen falls back to this wording when no advance is offered.
 */
export const explain = (saveAccntName: string) =>
  templateTs1('savingsBackUpOverdarftSubheader', { saveAccntName });
