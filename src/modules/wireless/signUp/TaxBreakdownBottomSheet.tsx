import type { RefObject } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { toCurrencyFormatFromPennies } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessTaxItem } from '@/domain/wireless/endpoints';
import { BottomSheetInfoRow } from './BottomSheetInfoRow';
import './taxStrings';

interface TaxBreakdownBottomSheetProps {
  actionSheetRef: RefObject<SheetHandle | null>;
  items?: WirelessTaxItem[];
  /** As the bill has it; the items aren't added up. */
  totalBreakdownCents?: number;
}

const TEST_ID = 'tax-breakdown-bottom-sheet';

/** Which taxes and fees there are in what the plan costs. */
export function TaxBreakdownBottomSheet(props: TaxBreakdownBottomSheetProps) {
  const { actionSheetRef, items = [], totalBreakdownCents = 0 } = props;
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      headerText={templateTs1('wirelessTaxBreakdownBottomSheetHeader')}
      headerTextSize="xs"
      enableDynamicSizing
      analytics={['WirelessTaxBreakdownBottomSheet']}
      testID={TEST_ID}
    >
      <Box paddingHorizontal="m" paddingBottom="m">
        <Box borderBottomWidth={1} borderColor="borderPrimary" marginBottom="xs">
          {items.map(({ name, amount }) => (
            <BottomSheetInfoRow
              key={name}
              label={name}
              labelTextColor="contentTertiary"
              value={toCurrencyFormatFromPennies(amount.amount)}
              valueTextColor="contentTertiary"
              testID={`${TEST_ID}-${name.toLowerCase().replace(/\s+/g, '-')}-label`}
            />
          ))}
        </Box>
        <BottomSheetInfoRow
          label={templateTs1('wirelessTaxBreakdownTotalLabel')}
          value={toCurrencyFormatFromPennies(totalBreakdownCents)}
          valueTextColor="contentPrimary"
          testID={`${TEST_ID}-total-label`}
        />
        <Box marginTop="m">
          <Button
            color="productWireless"
            onPress={() => actionSheetRef.current?.close()}
            analytics={['WirelessTaxBreakdownBottomSheetCloseButton']}
            testID={`${TEST_ID}-close-button`}
          >
            {templateTs1('done')}
          </Button>
        </Box>
      </Box>
    </ActionSheet>
  );
}
