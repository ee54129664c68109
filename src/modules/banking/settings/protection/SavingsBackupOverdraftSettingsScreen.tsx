/*
 * Fills ProtectionPage with the cash advance switch, its terms and a way to past activity. One
 * check, useIsCashAdvanceOffered, governs all of these; when it fails, the page shows the same
 * cells and explanation as SavingsBackUpOverdraftScreen, under its own analytics names. The
 * advance's account data is read only inside AboutAdvance, so it isn't asked for here when there
 * is no offer.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SpannableText } from 'vantu-ui/molecules/SpannableText';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { CashAdvanceProgramDetailsSheet } from '@/components/cashAdvance/CashAdvanceProgramDetailsSheet';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCashAdvanceAccount } from '@/domain/cashAdvance/useCashAdvanceAccount';
import { CashAdvanceCellSwitch } from '../advance/CashAdvanceCellSwitch';
import { useIsCashAdvanceOffered } from '../advance/useIsCashAdvanceOffered';
import { ProtectionPage } from './ProtectionPage';
import { explain as explainWithoutAdvance } from './SavingsBackUpOverdraftScreen';
import '../strings';

/**
 * Separate from the other screen's names, so that presses on the same cells can be told apart by
 * page.
 */
const ANALYTICS = {
  learnMore: 'SavingsBackupOverdraftSettingsOverdraftLearnMoreLink',
  savingsBackup: 'SavingsBackupOverdraftSettingsSavingsBackupSwitch',
  overdraft: 'SavingsBackupOverdraftSettingsOverdraftSwitch',
};

/** Everything that keeps purchases from being declined, Tamlo Advance included. */
export function SavingsBackupOverdraftSettingsScreen() {
  // Checked here as well as in the menu, so the page fits the customer however it was reached and
  // follows the offer if it changes while open.
  const isAdvanceOffered = useIsCashAdvanceOffered();
  // The missing cell is undefined and not null, because ProtectionPage compares with undefined to
  // decide on the border above it. The children may be null, as they are merely rendered.
  return (
    <ProtectionPage
      explain={isAdvanceOffered ? explain : explainWithoutAdvance}
      analytics={ANALYTICS}
      moreCells={isAdvanceOffered ? <CashAdvanceCellSwitch /> : undefined}
      testID="savings-backup-overdraft-settings"
    >
      {isAdvanceOffered ? <AboutAdvance /> : null}
    </ProtectionPage>
  );
}

/**
 * Takes the name under a different placeholder than the other screen's text does, so the two
 * functions can't share a key.
 */
const explain = (savingsAccountName: string) =>
  templateTs1('savingsBackupOverdraftSettingsSubheader', { savingsAccountName });

/** What the customer agrees to by taking part, and what became of earlier advances. */
function AboutAdvance() {
  // The account ID decides only whether the activity card appears. The terms are shown without
  // one, since a customer who hasn't joined has to be able to read them first.
  const { cashAdvanceAccountId, cashAdvanceRequestFeePercentage } = useCashAdvanceAccount();
  const { actionSheetRef, openSheet } = useSheet();
  // Prepared at render, as it is a hook; the navigation happens when the cell is pressed.
  const openActivity = useOpenRoute('CashAdvance', { screen: 'CashAdvanceActivityScreen' });
  // The sheet is mounted along with the text, whether or not it is open, and is reached through
  // the ref: pressing the link calls openSheet, which needs the sheet to be there already.
  return (
    <>
      <Box marginHorizontal="s" marginBottom="m">
        <SpannableText
          variant="title-xs-regular"
          color="contentTertiary"
          text={templateTs1('savingsBackupOverdraftSettingsCashAdvanceOptInDisclaimerText')}
          spans={[
            {
              text: templateTs1('savingsBackupOverdraftSettingsCashAdvanceOptInDisclaimerLink'),
              color: 'productCashPrimary',
              isUnderlined: true,
              onPress: openSheet,
            },
          ]}
          testID="cash-advance-disclaimer"
        />
      </Box>
      {cashAdvanceAccountId ? (
        <Card>
          <SmallCell
            leftColumnPrimaryLabel={templateTs1(
              'savingsBackupOverdraftSettingsCashAdvanceActivityCellPrimaryLabel',
            )}
            multilinePrimaryLabel
            onPress={openActivity}
            analytics={['CashAdvanceActivityCell']}
            testID="cash-advance-activity-cell"
          />
        </Card>
      ) : null}
      <CashAdvanceProgramDetailsSheet
        actionSheetRef={actionSheetRef}
        cashAdvanceRequestFeePercentage={cashAdvanceRequestFeePercentage}
        testID="cash-advance-details"
      />
    </>
  );
}
