import { Box } from 'vantu-ui/atoms/Box';
import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import { Row } from 'vantu-ui/molecules/Row';
import { BankCard } from '@/components/productCards/BankCard';
import { CardAmount } from '@/components/productCards/CardAmount';
import { ProductCard } from '@/components/productCards/ProductCard';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { CREDIT_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardAccount } from '@/domain/creditCard/endpoints';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCardL1Queries } from '../../l1Queries/useCreditCardL1Queries';
import { CreditCardCreditLimit } from './CreditCardCreditLimit';
import { CreditCardProductCardSkeleton } from './CreditCardProductCardSkeleton';
import { useCreditCardL2Queries } from './useCreditCardL2Queries';
import './strings';

export function CreditCardCard() {
  const firstLevel = useCreditCardL1Queries();
  const secondLevel = useCreditCardL2Queries();
  const { account, isError } = useCreditCardAccount();
  return (
    <ProductCard
      data={account}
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

/** How much of the limit is used; a balance above it fills the ring. */
const usedShare = ({ total_balance, credit_limit }: CreditCardAccount) =>
  credit_limit > 0 ? Math.min(1, Math.max(0, total_balance / credit_limit)) : 0;

function LoadedCard({ account }: { account: CreditCardAccount }) {
  const open = useOpenRoute('CreditCardHome');
  return (
    <BankCard
      borderColors={CREDIT_CARD_GRADIENT}
      eyebrow={templateTs1('creditCard')}
      title={<CardAmount value={account.total_balance} />}
      subheader={templateTs1('creditCardCardBalance')}
      rightNode={
        <CircularProgress
          progress={usedShare(account)}
          color="productCreditCardPrimary"
          size="withoutContainer"
        />
      }
      onPress={open}
      analytics={['CreditCardCard']}
      testID="credit-card-card"
      footer={
        <Box paddingHorizontal="m" paddingBottom="m">
          <LatestActivity />
          <CreditCardCreditLimit
            availableCredit={account.available_credit}
            approvedCreditLimit={account.approved_credit_limit}
            showTemporaryCreditLimit={account.credit_limit < account.approved_credit_limit}
            testID="credit-card-card-limit"
          />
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
      value={
        latest
          ? safeToCurrencyFormat({ value: Math.abs(latest.amount) })
          : templateTs1('creditCardCardNoActivity')
      }
      testID="credit-card-card-latest"
    />
  );
}
