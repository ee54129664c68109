import type { RefObject } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import './backupStrings';
import './strings';

interface ExplanationProps {
  actionSheetRef: RefObject<SheetHandle | null>;
}

export const BackupPaymentMethodExplanationBottomSheet = ({ actionSheetRef }: ExplanationProps) => (
  <ActionSheet
    actionSheetRef={actionSheetRef}
    enableDynamicSizing
    hasHeader
    headerText={templateTs1('wirelessPaymentsBackupPaymentMethodTitle')}
    analytics={['WirelessBackupPaymentMethodSheet']}
    testID="backup-payment-method-bottom-sheet"
  >
    <Box paddingHorizontal="m" paddingBottom="m" gap="m">
      <Text variant="body-m-regular" color="contentPrimary">
        {templateTs1('wirelessBackupPaymentMethodExplanationParagraph1')}
      </Text>
      <Text variant="body-m-regular" color="contentPrimary">
        {templateTs1('wirelessBackupPaymentMethodExplanationParagraph2')}
      </Text>
      <Button
        color="productWireless"
        onPress={() => actionSheetRef.current?.close()}
        analytics={['WirelessBackupPaymentMethodGotItButton']}
        testID="backup-payment-method-got-it-button"
      >
        {templateTs1('gotIt')}
      </Button>
    </Box>
  </ActionSheet>
);
