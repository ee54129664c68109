import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { RowList } from 'vantu-ui/molecules/Row';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { MoneyMovementButtons } from '@/components/moneyButtons/MoneyMovementButtons';
import { BankCard, CardAmount } from '@/components/productCards/BankCard';
import { BankCardError } from '@/components/productCards/ProductCard';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { BANKING_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';
import { Popover } from '@/core/popovers/popovers';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingRoutes } from '@/modules/banking/routes';
import { BankingCardComplication, SAVE_COLOR, SPEND_COLOR } from './BankingCardComplication';
import { useBankingCard } from './useBankingCard';
import './strings';
import '@/domain/banking/pockets/strings';

/** The checking account: what the customer has, and where it lies. */
export function BankingCard() {
  const card = useBankingCard();
  const navigation = useNavigation<NavigationProp<BankingRoutes>>();
  const { isLoading, isKnown, hasFailed, spendPocket, spendBalance, saveBalance } = card;
  const eyebrow = templateTs1(card.isPlusUser ? 'bankingCardPlus' : 'vantuCashSingle');
  if (isLoading) return <BankingCardSkeleton />;
  if (!isKnown) {
    return (
      <BankCardError
        eyebrow={eyebrow}
        bodyHeader={templateTs1('bankingCardError')}
        bodyText={templateTs1('bankCardErrorBody')}
        testID="banking-card-error"
      />
    );
  }
  return (
    <Popover
      popoverId="spend-down-user-onboarding"
      productType={PRODUCT_TYPES.VANTU_BANKING}
      header={templateTs1('bankingCardTour')}
      testID="banking-card-popover"
    >
      <BankCard
        borderColors={BANKING_CARD_GRADIENT}
        eyebrow={eyebrow}
        title={<CardAmount value={card.totalBalance} testID="total-balance" />}
        subheader={templateTs1(hasFailed ? 'bankingCardOutdated' : 'bankingCardTotalBalance')}
        rightNode={<BankingCardComplication {...card} />}
        footer={
          <MoneyMovementButtons
            balance={spendBalance}
            accountId={spendPocket?.pocket_id ?? ''}
            pocketType={spendPocket?.type}
            isLoading={false}
          />
        }
        onPress={() => navigation.navigate('Banking')}
        analytics={['BankingCard']}
        testID="banking-card"
      >
        <Box marginTop="s">
          <RowList
            variant="primary"
            testID="banking-card-rows"
            data={[
              row('bankingCardChecking', spendBalance, SPEND_COLOR),
              row('bankingCardSavings', saveBalance, SAVE_COLOR),
            ]}
          />
        </Box>
      </BankCard>
    </Popover>
  );
}

const row = (label: string, value: number, color: ColorKey) => ({
  label: templateTs1(label),
  value: safeToCurrencyFormat({ value }),
  LeftNode: <Box width={8} height={8} borderRadius={4} marginEnd="xs" backgroundColor={color} />,
});

const SKELETON_ROWS = [1, 2].map((number) => ({
  label: `${number}`,
  value: 'placeholder',
  testID: `banking-card-skeleton-row-${number}`,
}));

function BankingCardSkeleton() {
  useComponentTimeTracking({ key: 'Banking Card' });
  return (
    <BankCard
      borderColors={BANKING_CARD_GRADIENT}
      eyebrow={templateTs1('vantuCashSingle')}
      skeleton
      skeletonLabels={['subheader', 'title']}
      title="banking-card-skeleton-title"
      rightNode={<RoundSkeleton size="default" testID="banking-card-skeleton-circle-well" />}
      footer={<MoneyMovementButtons balance={0} accountId="" isLoading />}
      testID="banking-card-skeleton"
    >
      <Box marginTop="s">
        <RowList
          skeleton
          variant="primary"
          data={SKELETON_ROWS}
          testID="banking-card-skeleton-rows"
        />
      </Box>
    </BankCard>
  );
}
