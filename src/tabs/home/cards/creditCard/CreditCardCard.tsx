import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import { Row } from 'vantu-ui/molecules/Row';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { BankCard, CardAmount } from '@/components/productCards/BankCard';
import { ProductCard } from '@/components/productCards/ProductCard';
import { selectQueryStatus } from '@/core/api/selectFromResult';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { CREDIT_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCreditCardTransactionsQuery } from '@/domain/creditCard/creditCardApi';
import type { CreditCardAccount } from '@/domain/creditCard/endpoints';
import { toSpendableCredit } from '@/domain/creditCard/toSpendableCredit';
import {
  useCreditCardAccount,
  useCreditCardAccountId,
  useCreditCardUserFeatures,
} from '@/domain/creditCard/useCreditCardAccount';
import type { L1Options } from '@/domain/home/l1Status';
import { getAmountFormatted } from '@/modules/creditCard/activity/transactionTexts';
import { TemporaryCreditLimitSheet } from '@/modules/creditCard/TemporaryCreditLimitSheet';
import { useCreditCardShippingStatus } from '@/modules/creditCard/tracker/useCreditCardShippingStatus';
import { CreditCardProductCardSkeleton } from '../cardSkeletons';
import { useCreditCardL1Queries } from './useCreditCardL1Queries';
import '@/modules/creditCard/tracker/strings';
import './strings';

export function CreditCardCard() {
  const firstLevel = useCreditCardL1Queries();
  const secondLevel = useCreditCardL2Queries();
  const { account, isError } = useCreditCardAccount();
  // What it says of a card in the mail would push down what is below.
  const { isLoading } = useCreditCardShippingStatus();
  return (
    <ProductCard
      data={isLoading ? undefined : account}
      hasFailed={isError}
      refetch={() => Promise.all([firstLevel.refetch(), secondLevel.refetch()])}
      eyebrow={templateTs1('creditCard')}
      Skeleton={CreditCardProductCardSkeleton}
      testID="credit-card-card"
    >
      {(loaded) => <LoadedCard account={loaded} />}
    </ProductCard>
  );
}

function LoadedCard({ account }: { account: CreditCardAccount }) {
  const open = useOpenRoute('CreditCardHome');
  const { total_balance = 0, available_credit, credit_limit, approved_credit_limit } = account;
  return (
    <BankCard
      borderColors={CREDIT_CARD_GRADIENT}
      eyebrow={templateTs1('creditCard')}
      title={<CardAmount value={total_balance} />}
      subheader={templateTs1('creditCardCardBalance')}
      rightNode={
        // Without a limit, an empty ring would say that nothing is used.
        credit_limit ? (
          <CircularProgress
            progress={Math.min(1, Math.max(0, total_balance / credit_limit))}
            color="productCreditCardPrimary"
            size="withoutContainer"
          />
        ) : undefined
      }
      onPress={open}
      analytics={['CreditCardCard']}
      testID="credit-card-card"
      footer={
        <Box paddingHorizontal="m" paddingBottom="m">
          <LatestActivity />
          <CreditCardCreditLimit
            availableCredit={toSpendableCredit(available_credit)}
            approvedCreditLimit={approved_credit_limit}
            showTemporaryCreditLimit={
              available_credit !== undefined &&
              credit_limit !== undefined &&
              credit_limit < (approved_credit_limit ?? 0)
            }
            testID="credit-card-card-limit"
          />
          <ArrivedCard />
        </Box>
      }
    />
  );
}

function LatestActivity() {
  const { currentData, isLoading, isUninitialized, isError } = useCreditCardL2Queries();
  if (isUninitialized || (isError && !currentData)) return null;
  const latest = currentData?.transactions[0];
  return (
    <Row
      variant="secondary"
      skeleton={isLoading}
      label={latest?.client_display.title ?? templateTs1('creditCardCardLatest')}
      value={latest ? getAmountFormatted(latest) : templateTs1('creditCardCardNoActivity')}
      testID="credit-card-card-latest"
    />
  );
}

/** A card that came by mail is activated from where its holder looks first. */
function ArrivedCard() {
  const { shippingStatus } = useCreditCardShippingStatus();
  const activate = useOpenRoute('CreditCardStack', { screen: 'CreditCardActivateCardViaCvc' });
  if (shippingStatus?.shipment_status !== 'ARRIVED' || !activate) return null;
  return (
    <Box gap="s" marginTop="s">
      <Text variant="title-s-medium">{templateTs1('creditCardCardArrived')}</Text>
      <Button
        size="small"
        color="productCreditCard"
        onPress={activate}
        analytics={['CreditCardCardActivate']}
        testID="credit-card-card-activate"
      >
        {templateTs1('creditCardTrackerActivateYourCard')}
      </Button>
    </Box>
  );
}

/** What the card shows once its account is known. */
export function useCreditCardL2Queries({ skip = false }: L1Options = {}) {
  const accountId = useCreditCardAccountId();
  const { feature: canView } = useCreditCardUserFeatures('can_view_cc_transactions');
  const isSkipped = skip || !canView || !accountId;
  const { refetch, ...result } = useGetCreditCardTransactionsQuery(
    { account_id: accountId ?? '' },
    { skip: isSkipped },
  );
  const { isLoadingThisArg, ...status } = selectQueryStatus(result);
  return {
    ...status,
    isLoading: isLoadingThisArg,
    refetch: async () => (isSkipped ? undefined : refetch()),
  };
}

type CreditCardCreditLimitProps = {
  availableCredit?: number;
  approvedCreditLimit?: number;
  showTemporaryCreditLimit: boolean;
  testID: string;
};

function CreditCardCreditLimit(props: CreditCardCreditLimitProps) {
  const { availableCredit, approvedCreditLimit, showTemporaryCreditLimit, testID } = props;
  const { actionSheetRef, openSheet } = useSheet();
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" paddingVertical="tiny">
      <Text variant="title-xs-regular" color="contentSecondary" testID={`${testID}-label`}>
        {templateTs1('creditCardAvailableCredit')}
      </Text>
      {showTemporaryCreditLimit ? (
        <>
          <IconButton
            icon="GenericInfo"
            iconSize="s"
            iconColor="contentSecondary"
            marginStart="tiny"
            hitSlop={14}
            onPress={openSheet}
            accessibilityLabel={templateTs1('creditCardAboutTemporaryLimit')}
            testID={`${testID}-available-credit-info`}
          />
          <TemporaryCreditLimitSheet
            actionSheetRef={actionSheetRef}
            temporaryLimit={availableCredit}
            creditLimit={approvedCreditLimit}
            testID={`${testID}-temporary-credit-limit-sheet`}
          />
        </>
      ) : null}
      <Text variant="title-xs-medium" flex={1} textAlign="right" testID={`${testID}-amount`}>
        {safeToCurrencyFormat({
          value: availableCredit,
          includeCents: false,
          defaultValue: templateTs1('creditCardErrorAmount'),
        })}
      </Text>
    </Box>
  );
}
