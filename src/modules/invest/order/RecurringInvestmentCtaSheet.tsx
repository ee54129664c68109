import type { RefObject } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestNavigation } from '../routes';
import './strings';

interface RecurringInvestmentCtaSheetProps {
  actionSheetRef: RefObject<SheetHandle | null>;
  closeSheet: () => void;
  navigation: InvestNavigation;
  analytics: AnalyticsPair;
  testID: string;
}

/** Invites whoever has just bought to do so regularly. */
export function RecurringInvestmentCtaSheet(props: RecurringInvestmentCtaSheetProps) {
  const { actionSheetRef, closeSheet, navigation, analytics, testID } = props;
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      snapPoints={['60%']}
      accessibilityLabel={templateTs1('investRecurringInvestmentCtaSheetHeading')}
      analytics={analytics}
      testID={testID}
    >
      <Box paddingHorizontal="gutter" paddingBottom="gutter" alignItems="center" gap="s">
        <VANTUIcon name="MoneyMovementRecurring" size="jumbo" product="Invest" />
        <PageTitle
          title={templateTs1('investRecurringInvestmentCtaSheetHeading')}
          subtitle={templateTs1('investRecurringInvestmentCtaSheetBody')}
          alignCenter
          testID={`${testID}-title`}
        />
        <Button
          color="productInvest"
          onPress={() => {
            closeSheet();
            navigation.reset({
              index: 2,
              routes: [
                { name: 'InvestLanding' },
                { name: 'Settings' },
                { name: 'RecurringInvestments' },
              ],
            });
          }}
          analytics={['RecurringInvestmentReminderSetUp']}
          testID={`${testID}-primary-button`}
        >
          {templateTs1('investRecurringInvestmentCtaSheetPrimaryButton')}
        </Button>
        <Button
          variant="tertiary"
          color="productInvest"
          onPress={closeSheet}
          analytics={['RecurringInvestmentReminderLater']}
          testID={`${testID}-tertiary-button`}
        >
          {templateTs1('investRecurringInvestmentCtaSheetTertiaryButton')}
        </Button>
      </Box>
    </ActionSheet>
  );
}
