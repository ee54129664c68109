import type { RefObject } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type Props = { actionSheetRef: RefObject<SheetHandle | null> };

export const ProvisionalCreditInfoSheet = ({ actionSheetRef }: Props) => (
  <ActionSheet
    actionSheetRef={actionSheetRef}
    hasHeader
    headerText={templateTs1('transactionDetailsProvisionalCreditHeader')}
    snapPoints={['50%']}
    analytics={['ProvisionalCreditInfoSheet']}
    testID="provisional-credit-sheet"
  >
    <Box flex={1} justifyContent="space-between" gap="m" padding="gutter">
      <Text variant="body-s-regular" color="contentSecondary">
        {templateTs1('transactionDetailsProvisionalCreditBody')}
      </Text>
      <Button
        variant="secondary"
        onPress={() => actionSheetRef.current?.close()}
        analytics={['ProvisionalCreditInfoSheetCloseButton']}
        testID="provisional-credit-sheet-close"
      >
        {templateTs1('close')}
      </Button>
    </Box>
  </ActionSheet>
);
