import type { RefObject } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const wholeDollars = (value?: number) => safeToCurrencyFormat({ value, includeCents: false });

type TemporaryCreditLimitSheetProps = {
  actionSheetRef: RefObject<SheetHandle | null>;
  /** Dollars, as is `creditLimit`. */
  temporaryLimit?: number;
  creditLimit?: number;
  onDismiss?: () => void;
  testID?: string;
};

/** Tells why less can be spent than was approved. */
export function TemporaryCreditLimitSheet(props: TemporaryCreditLimitSheetProps) {
  const { actionSheetRef, temporaryLimit, creditLimit, onDismiss, testID } = props;
  const title = templateTs1('creditCardTemporaryCreditLimitSheetTitle', {
    temporaryLimit: wholeDollars(temporaryLimit),
  });
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      snapPoints={['60%']}
      accessibilityLabel={title}
      backgroundColor="backgroundPrimary"
      analytics={['CreditCardTemporaryCreditLimitSheet']}
      onDismiss={onDismiss}
      testID={testID}
    >
      <Box flex={1} alignItems="center" paddingTop="l">
        <VANTUIcon name="GenericInfo" product="CreditCard" size="_interstitialIcon" />
        <CopyHeader
          title={title}
          subtitle={templateTs1('creditCardTemporaryCreditLimitSheetDescription', {
            creditLimit: wholeDollars(creditLimit),
          })}
          alignCenter
        />
      </Box>
      <Box padding="gutter">
        <Button
          color="productCreditCard"
          onPress={() => actionSheetRef.current?.close()}
          analytics={['CreditCardTemporaryCreditLimitSheetCloseButton']}
        >
          {templateTs1('close')}
        </Button>
      </Box>
    </ActionSheet>
  );
}
