import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { BarcodeLoading } from '@/components/barcode/BarcodeLoading';
import { QuestionPage } from '@/components/QuestionPage';
import { Alert } from '@/core/dialogs/Alert';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toLoanBarcodeExpDate } from '@/domain/loans/loanDueDates';
import './strings';

interface Props {
  /** Empty while there is none that works. */
  barcodeValue?: string;
  /** Dollars. */
  amount?: number;
  /** ISO time. */
  expiration?: string;
  isExpired?: boolean;
  onGoBackPress: () => void;
  footer?: ReactNode;
}

/** What pays at a shop's till: the cashier scans it. */
export function PosLoanInStoreBarcodePresentation(props: Props) {
  const { barcodeValue = '', isExpired = false, footer, onGoBackPress } = props;
  return (
    <QuestionPage
      title={templateTs1('posLoanBarcodeHeader')}
      subtitle={templateTs1('posLoanBarcodeSubHeader')}
      backgroundColor="backgroundSecondary"
      footer={footer}
      testID="pos-loan-barcode-screen"
      titleTestID="header"
    >
      {barcodeValue ? (
        <LoanBarcodeContainer {...props} barcode={barcodeValue} />
      ) : (
        !isExpired && (
          <Text variant="body-m-regular" color="contentSecondary" marginHorizontal="s">
            {templateTs1('posLoanBarcodeNotReady')}
          </Text>
        )
      )}
      <Alert
        isVisible={isExpired}
        product="Loans"
        headerText={templateTs1('posLoanBarcodeExpiredHeader')}
        subheaderText={templateTs1('posLoanBarcodeExpiredSubHeader')}
        buttonText={templateTs1('goBack')}
        onPress={onGoBackPress}
      />
    </QuestionPage>
  );
}

type ContainerProps = Pick<Props, 'amount' | 'expiration'> & { barcode: string };

function LoanBarcodeContainer({ amount, barcode, expiration }: ContainerProps) {
  return (
    <Card
      variant="flat"
      backgroundColor="backgroundTertiary"
      alignItems="center"
      paddingVertical="m"
      testID="loan-barcode-container"
    >
      <Text variant="title-s-bold">{templateTs1('posLoanBarcodeYouCanSpend')}</Text>
      <Text variant="title-xxl-bold" testID="loan-barcode-amount">
        {safeToCurrencyFormat({ value: amount })}
      </Text>
      {/* Scanners find a code's edges by the light ground around it. */}
      <Box
        width="100%"
        marginTop="m"
        padding="m"
        gap="s"
        borderRadius={16}
        backgroundColor="contentPrimary"
      >
        <LoanBarcodeView value={barcode} />
        <Text
          variant="title-m-regular"
          color="backgroundPrimary"
          textAlign="center"
          testID="loan-barcode-value"
        >
          {barcode}
        </Text>
      </Box>
      {expiration ? (
        <Text variant="title-xs-regular" color="contentSecondary" marginTop="m">
          {templateTs1('posLoanBarcodeExpiresText', { date: toLoanBarcodeExpDate(expiration) })}
        </Text>
      ) : null}
    </Card>
  );
}

export const LoanBarcodeView = lazyScreen(
  () => import('./LoanBarcodeView'),
  'LoanBarcodeView',
  BarcodeLoading,
);
