/*
 * Provides the shared layout of the savings backup screens, and a header that the overdraft screen
 * uses too. ProtectionPage looks up the savings pocket's name, has the caller's explain function
 * turn it into a sentence, and puts the two switches in one card. Callers add their own cells and
 * a closing part, and supply the analytics names, so the screens differ without copying the
 * layout.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectDefaultSavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { LoadedSettings } from '../LoadedSettings';
import type { BankingSettingsNavigation } from '../routes';
import { OverdraftCellSwitch, SavingsBackupCellSwitch } from './protectionCells';
import '../strings';

interface ProtectionPageProps {
  /** Says how purchases are covered, given the name of the customer's savings. */
  explain: (savingsName: string) => string;
  /** Names of what is pressed. */
  analytics: { learnMore: string; savingsBackup: string; overdraft: string };
  /** More cells in the card. */
  moreCells?: ReactNode;
  /** Below the small print. */
  children?: ReactNode;
  /**
   * Also the start of the header's ID, from which the link's is made in turn: "x" gives "x-header"
   * and "x-header-learn-more".
   */
  testID: string;
}

/** What covers a purchase that checking can't pay, and in which order. */
export function ProtectionPage(props: ProtectionPageProps) {
  const { explain, analytics, moreCells, children, testID } = props;
  const navigation = useNavigation<BankingSettingsNavigation>();
  const userId = useAppSelector(selectUserId);
  // Without a pocket, or with one whose name is empty, the header is left out, as explain needs a
  // name to put in its sentence. The switches below are still shown.
  const savingsName = useAppSelector(selectDefaultSavePocket(userId))?.name;
  // The border under the overdraft cell depends on moreCells being other than undefined. A caller
  // with nothing to add should pass undefined; null would draw a line with no cell beneath it. The
  // press handler given to that cell serves only customers who aren't eligible, since the others
  // get a switch.
  return (
    <ScrollLayout testID={testID}>
      <LoadedSettings testID={testID}>
        {savingsName ? (
          <ProtectionHeader
            text={explain(savingsName)}
            linkAnalyticsName={analytics.learnMore}
            testID={`${testID}-header`}
          />
        ) : null}
        <Card>
          <SavingsBackupCellSwitch
            analytics={[analytics.savingsBackup]}
            testID="savings-backup-cell"
          />
          <OverdraftCellSwitch
            onPress={() => navigation.navigate('RedIdir', {})}
            analytics={[analytics.overdraft]}
            borderBottom={moreCells !== undefined}
            testID="overdraft-cell"
          />
          {moreCells}
        </Card>
        <Text variant="title-xs-regular" color="contentTertiary" margin="s">
          {templateTs1('savingsBackupOverdraftSettingsDisclaimerText')}
        </Text>
        {children}
      </LoadedSettings>
    </ScrollLayout>
  );
}

interface ProtectionHeaderProps {
  text: string;
  linkAnalyticsName: string;
  testID: string;
}

/**
 * The link is part of the subtitle and follows the text on the same line, with a translated space
 * between them. Its address comes from the configuration, and it opens in the browser.
 */
export const ProtectionHeader = ({ text, linkAnalyticsName, testID }: ProtectionHeaderProps) => (
  <PageTitle
    title={templateTs1('savingsBackupOverdraftSettingsHeader')}
    subtitle={
      <>
        {text}
        {templateTs1('space')}
        <InlineLink
          accessibilityRole="link"
          product="Cash"
          underline={false}
          onPress={() => openUrlInBrowser(config.VANTU_OVERDRAFT_PROTECTION_URL)}
          analytics={[linkAnalyticsName]}
          testID={`${testID}-learn-more`}
        >
          {templateTs1('learnMore')}
        </InlineLink>
      </>
    }
    testID={testID}
  />
);
