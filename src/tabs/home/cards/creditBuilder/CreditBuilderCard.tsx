import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import { BankCard } from '@/components/productCards/BankCard';
import { CardAmount } from '@/components/productCards/CardAmount';
import { ProductCard } from '@/components/productCards/ProductCard';
import { CB_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditBuilderPocket } from '@/domain/banking/endpoints/creditBuilderTypes';
import { useGetCreditBuilderPocketsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { useDefaultCreditBuilderPocket } from '@/domain/creditBuilder/useDefaultCreditBuilderPocket';
import { useCreditBuilderL1Queries } from '../../l1Queries/useCreditBuilderL1Queries';
import { CreditBuilderCardSkeleton } from './CreditBuilderCardSkeleton';
import './strings';
import { UndercardPlace } from './UndercardPlace';
import { CreditBuilderStateUndercard } from './undercard/CreditBuilderStateUndercard';
import { useCreditBuilderCard } from './useCreditBuilderCard';

export function CreditBuilderCard() {
  const { pocketIds, pocket } = useDefaultCreditBuilderPocket();
  const { refetch } = useCreditBuilderL1Queries();
  const { isError, isSuccess } = useGetCreditBuilderPocketsQuery(
    { pocketIds },
    { skip: !pocketIds },
  );
  return (
    <ProductCard
      data={pocket}
      hasFailed={isError || isSuccess}
      refetch={refetch}
      eyebrow={templateTs1('creditBuilder')}
      Skeleton={CreditBuilderCardSkeleton}
      testID="credit-builder-card"
    >
      {(account) => <LoadedCard pocket={account} />}
    </ProductCard>
  );
}

function LoadedCard({ pocket }: { pocket: CreditBuilderPocket }) {
  const { undercard, open, progress } = useCreditBuilderCard(pocket);
  return (
    <BankCard
      borderColors={CB_CARD_GRADIENT}
      eyebrow={templateTs1('creditBuilder')}
      title={<CardAmount value={pocket.balance} testID="credit-builder-card-balance" />}
      subheader={templateTs1('creditBuilderCardSaved')}
      rightNode={
        <CircularProgress
          progress={progress}
          color="productCreditBuilderPrimary"
          size="withoutContainer"
        />
      }
      onPress={open}
      analytics={['CreditBuilderCard']}
      testID="credit-builder-card"
      footer={
        <UndercardPlace>
          <CreditBuilderStateUndercard {...undercard} />
        </UndercardPlace>
      }
    />
  );
}
