import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useOpenLink } from '@/core/links/useOpenLink';
import { makeStack } from '@/core/navigation/makeStack';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { GalleryIcons } from '../gallery/GalleryIcons';
import { GalleryTasks } from '../gallery/GalleryTasks';
import { GenerateACHPaycheck, PinDebitTransaction } from './generators';
import type { TestAccountScreens } from './routes';
import { TestAccountCreation } from './TestAccountCreation';
import { TestChecklistFeatures } from './TestChecklistFeatures';
import './strings';

const Page = ({ children, testID }: { children: ReactNode; testID: string }) => (
  <ScrollLayout testID={testID}>
    <Box gap="xl">{children}</Box>
  </ScrollLayout>
);

/** What testers do to the account that they are signed in to. */
function TestAccountLanding() {
  const { navigate } = useNavigation();
  const openLink = useOpenLink();
  const open = (screen: keyof TestAccountScreens) => () => navigate('TestAccount', { screen });
  const entries = [
    [
      templateTs1('testAccountTransactionsTitle'),
      open('TestAccountTransactions'),
      'test-account-transaction-btn',
      'TestAccountTransactionFeatures',
    ],
    [
      'Asset Registry Showcase',
      open('TestAssetShowcase'),
      'test-asset-showcase-btn',
      'TestAssetShowcase',
    ],
    [
      templateTs1('testBankingFeaturesTitle'),
      open('TestBankingFeatures'),
      'test-account-banking-features-btn',
      'TestAccountBankingFeatures',
    ],
    [
      templateTs1('testTaskVisibilityTitle'),
      open('TestTaskVisibility'),
      'test-toggle-task-visibility',
      'TestToggleTaskVisibility',
    ],
    [
      templateTs1('testAppReviewDialog'),
      () => navigate('AppReviewDialog'),
      'test-app-review-dialog',
      'TestAppReviewDialog',
    ],
    [
      templateTs1('testHowToAddMoneyInterstitial'),
      () => openLink(`https://${config.LINK_HOST}/link/banking/how-to-add-money`),
      'test-how-to-add-money-interstitial',
      'TestHowToAddMoneyInterstitial',
    ],
  ] as const;
  return (
    <Page testID="test-account-landing">
      {entries.map(([title, onPress, testID, event]) => (
        <Button
          key={testID}
          variant="secondary"
          onPress={onPress}
          analytics={[event]}
          testID={testID}
        >
          {title}
        </Button>
      ))}
    </Page>
  );
}

export const TestAccountCreationScreen = () => (
  <Page testID="test-account-creation">
    <TestAccountCreation />
  </Page>
);

export const TestAccountStack = makeStack<TestAccountScreens>({
  TestAccountLanding,
  TestAccountTransactions: () => (
    <Page testID="test-account-transactions">
      <GenerateACHPaycheck />
      <PinDebitTransaction />
    </Page>
  ),
  TestBankingFeatures: () => (
    <Page testID="test-banking-features">
      <TestChecklistFeatures />
    </Page>
  ),
  TestAssetShowcase: () => (
    <Page testID="test-asset-showcase">
      <GalleryIcons />
    </Page>
  ),
  TestTaskVisibility: () => (
    <Page testID="test-task-visibility">
      <GalleryTasks />
    </Page>
  ),
  TestAccountCreation: TestAccountCreationScreen,
});
