import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { QuestionPage } from '@/components/QuestionPage';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPosLoanPaymentMethodsQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { getDevicesFor } from '@/domain/posLoan/posLoanOffers';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import {
  selectPayingDevice,
  selectPosLoanApplicationSelectedOfferV2,
} from '@/domain/posLoan/posLoanSelectors';
import type { PosLoanFinancialDevice } from '@/domain/transfers/accounts/posLoanFinancialDevice';
import { toFinancialDeviceAccount } from '@/domain/transfers/accounts/TransferAccount';
import {
  getAccountDescription,
  getAccountDisplayName,
} from '@/domain/transfers/texts/accountTexts';
import { NewMethods } from './NewMethods';
import { usePayWith } from './usePayWith';
import '@/core/layout/strings';
import './strings';

const TEST_ID = 'pos-loan-payment-method-selection';

/** Asks what pays the loan: what the shopper has, or something new. */
export const PosLoanOnboardingPaymentMethodSelectionScreen = () => (
  <QuestionPage
    title={templateTs1('posLoanPaymentTypeTitle')}
    subtitle={templateTs1('posLoanPaymentTypeSubtitle')}
    backgroundColor="backgroundSecondary"
    testID={TEST_ID}
  >
    <Card variant="flat" backgroundColor="backgroundTertiary">
      <Methods />
      <NewMethods />
    </Card>
  </QuestionPage>
);

function Methods() {
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const { data, isFetching, refetch } = useGetPosLoanPaymentMethodsQuery({ posLoanId });
  const offer = useAppSelector(selectPosLoanApplicationSelectedOfferV2);
  const paying = useAppSelector(selectPayingDevice);
  const payWith = usePayWith();
  if (!data && isFetching) {
    return ['first', 'second'].map((key) => <SmallCell key={key} skeleton borderBottom />);
  }
  if (!data) {
    return (
      <ListMessage
        title={templateTs1('posLoanMethodsLoadFailed')}
        text={templateTs1('loadFailedText')}
        buttonText={templateTs1('loadFailedRetry')}
        buttonColor="productLoans"
        onPress={refetch}
        testID={`${TEST_ID}-failed`}
      />
    );
  }
  const { usable, expired } = getDevicesFor(offer, data.payment_methods);
  return (
    <>
      <Box role="radiogroup" aria-label={templateTs1('posLoanPaymentTypeTitle')}>
        {usable.map((device) => {
          const { id, ...cell } = describe(device);
          return (
            <RightCheckmarkCell
              key={id}
              {...cell}
              multilineSecondaryLabel
              selected={device === paying}
              onChange={() => payWith(id)}
              product="Loans"
              hapticFeedback
              borderBottom
              analytics={['AccountSelectionDebitCardSelect']}
            />
          );
        })}
      </Box>
      {expired.map((device) => {
        const { id, ...cell } = describe(device);
        return (
          <SmallCell
            key={id}
            {...cell}
            leftColumnTertiaryLabel={templateTs1(
              'posLoanOnboardingAccountSelectionDebitCardExpired',
            )}
            disabled
            chevron={false}
            borderBottom
            analytics={['AccountSelectionDebitCardSelect']}
          />
        );
      })}
    </>
  );
}

function describe(device: PosLoanFinancialDevice) {
  const account = toFinancialDeviceAccount(device);
  return {
    id: account.id,
    LeftmostColumn: <TransferIcon transferAccount={account} product="Loans" />,
    leftColumnPrimaryLabel: getAccountDisplayName(account),
    leftColumnSecondaryLabel: getAccountDescription({ baseAccount: account }),
    testID: `${TEST_ID}-${account.id}`,
  };
}
