import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  isAtmFeeType,
  isBarcodeCashFeeType,
  isMailACheckFeeType,
  isOtcWithdrawalFeeType,
  isTransferFeeType,
} from '@/domain/transactions/transactionKinds';
import type { TransactionsRoutes } from '../routes';
import './strings';

type Props = { route: RouteProp<TransactionsRoutes, 'TransactionDetailsAboutFeeDetails'> };

export function TransactionDetailsAboutFeeDetails({ route }: Props) {
  const fee = feeDetailsForTrnType(route.params.trnCode);
  return (
    <ScrollLayout withoutGutter testID="about-fee">
      <Box paddingHorizontal="m">
        <CopyHeader
          title={templateTs1('pocketTransactionAboutFee')}
          subtitle={
            fee && (
              <>
                {fee.body}
                {templateTs1('space')}
                <InlineLink
                  product="Cash"
                  underline={false}
                  onPress={() => void openUrlInBrowser(fee.learnMoreUrl)}
                  analytics={['AboutThisFeeLearnMore']}
                  testID="about-fee-learn-more"
                >
                  {templateTs1('learnMoreText')}
                </InlineLink>
              </>
            )
          }
          subtitleVariant="title-s-regular"
          testID="about-fee"
        />
      </Box>
    </ScrollLayout>
  );
}

const FEES = [
  {
    isOfKind: isBarcodeCashFeeType,
    keys: [
      'pocketTransactionBarcodeFeePar1',
      'pocketTransactionBarcodeFeePar2',
      'pocketTransactionBarcodeFeePar3',
    ],
    learnMoreUrl: config.FEES_BARCODE_URL,
  },
  {
    isOfKind: isMailACheckFeeType,
    keys: ['pocketTransactionMailACheckFeePar1', 'pocketTransactionMailACheckFeePar2'],
    learnMoreUrl: config.FEES_MAIL_A_CHECK_URL,
  },
  {
    isOfKind: isAtmFeeType,
    keys: ['pocketTransactionAtmFeePar1', 'pocketTransactionAtmFeePar2'],
    learnMoreUrl: config.FEES_ATM_URL,
  },
  {
    isOfKind: isOtcWithdrawalFeeType,
    keys: ['pocketTransactionOctFeePar1', 'pocketTransactionOctFeePar2'],
    learnMoreUrl: config.FEES_OCT_URL,
  },
  {
    isOfKind: isTransferFeeType,
    keys: ['pocketTransactionInstantTransferFeePar1', 'pocketTransactionInstantTransferFeePar2'],
    learnMoreUrl: config.FEES_INSTANT_TRANSFER_URL,
  },
];

/** What a fee is for, and the page that tells more. */
export function feeDetailsForTrnType(trnCode: string) {
  const fee = FEES.find(({ isOfKind }) => isOfKind(trnCode));
  return (
    fee && {
      body: fee.keys.map((key) => templateTs1(key)).join('\n\n'),
      learnMoreUrl: fee.learnMoreUrl,
    }
  );
}
