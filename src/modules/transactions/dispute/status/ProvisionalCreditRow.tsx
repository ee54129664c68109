import type { RefObject } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { type SheetHandle, useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export function ProvisionalCreditRow({ amount }: { amount: number }) {
  const { actionSheetRef, openSheet } = useSheet();
  return (
    <>
      <Divider />
      <SmallCell
        leftColumnPrimaryLabel={templateTs1('transactionDetailsProvisionalCreditHeader')}
        leftColumnSecondaryLabel={templateTs1('transactionDetailsProvisionalCreditAmount', {
          amount: toCurrencyFormat(amount),
        })}
        multilineSecondaryLabel
        chevron
        onPress={openSheet}
        analytics={['ProvisionalCreditInfoButton']}
        testID="provisional-credit"
      />
      <ProvisionalCreditInfoSheet actionSheetRef={actionSheetRef} />
    </>
  );
}

type InfoSheetProps = { actionSheetRef: RefObject<SheetHandle | null> };

const ProvisionalCreditInfoSheet = ({ actionSheetRef }: InfoSheetProps) => (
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
