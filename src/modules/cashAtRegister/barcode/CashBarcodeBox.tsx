import { useEffect } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { BarcodeLoading } from '@/components/barcode/BarcodeLoading';
import { toCurrencyFormat } from '@/core/format/currency';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface Props {
  /** Empty while there is none. */
  barcode: string;
  isLoading: boolean;
  /** Dollars that the cashier hands out; absent where cash is paid in. */
  amount?: number;
  /** How much cash may change hands. */
  limit: string;
  testID: string;
}

const BarcodeView = lazyScreen(() => import('./BarcodeView'), 'BarcodeView', BarcodeLoading);

const LOADING_HEIGHT = { withdrawal: 207, deposit: 114 };

/** The barcode with what the cashier does once it is scanned. */
export function CashBarcodeBox({ barcode, isLoading, amount, limit, testID }: Props) {
  // While the cashier's code is asked for, there is time to load what draws it.
  useEffect(() => void BarcodeView.preload(), []);
  if (isLoading) {
    const height = LOADING_HEIGHT[amount === undefined ? 'deposit' : 'withdrawal'];
    return <Skeleton width="100%" height={height} borderRadius={16} testID={`${testID}-loading`} />;
  }
  if (!barcode) return null;
  return (
    <>
      <Card variant="flat" paddingVertical="m" marginBottom="s" testID={testID}>
        {amount === undefined ? null : (
          <>
            <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
              {templateTs1('cashBarcodeWithdrawCash')}
            </Text>
            <Text variant="title-xxl-bold" textAlign="center" testID={`${testID}-amount`}>
              {toCurrencyFormat(amount)}
            </Text>
            <Divider marginVertical="m" />
          </>
        )}
        <BarcodeView value={barcode} />
        <Text variant="body-s-regular" textAlign="center" marginTop="s" testID={`${testID}-value`}>
          {barcode}
        </Text>
      </Card>
      <Box marginBottom="l">
        <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
          {limit}
        </Text>
      </Box>
    </>
  );
}
