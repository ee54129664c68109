import type { ReactNode } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Row } from 'vantu-ui/molecules/Row';
import { BankCard } from '@/components/productCards/BankCard';
import { ProductCardSkeleton } from '@/components/productCards/ProductCardSkeleton';
import {
  CB_CARD_GRADIENT,
  CI_CARD_GRADIENT,
  CREDIT_CARD_GRADIENT,
  CRYPTO_CARD_GRADIENT,
  INVEST_CARD_GRADIENT,
} from '@/core/layout/cardGradients';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';
import { templateTs1 } from '@/core/strings/templateTs1';
import { WIRELESS_CARD_GRADIENT } from '@/domain/wireless/wirelessPlanCard';
import '@/core/products/productStrings';

export const CreditCardProductCardSkeleton = () => (
  <ProductCardSkeleton
    name="Credit Card Card"
    eyebrow="creditCard"
    borderColors={CREDIT_CARD_GRADIENT}
    rows={2}
    testID="credit-card-card-skeleton"
  />
);

export function CreditBuilderCardSkeleton() {
  useComponentTimeTracking({ key: 'Credit Builder Card' });
  return (
    <BankCard
      borderColors={CB_CARD_GRADIENT}
      eyebrow={templateTs1('creditBuilder')}
      skeleton
      skeletonLabels={['subheader', 'title']}
      title="credit-builder-card-skeleton-title"
      rightNode={<RoundSkeleton size="default" testID="credit-builder-card-skeleton-circle-well" />}
      testID="credit-builder-card-skeleton"
      footer={
        <UndercardPlace>
          <Row
            skeleton
            label="placeholder"
            value="placeholder"
            testID="credit-builder-card-skeleton-row"
          />
        </UndercardPlace>
      }
    />
  );
}

/** The foot of the card, as high whatever it says. */
export const UndercardPlace = ({ children }: { children: ReactNode }) => (
  <Box minHeight={72} justifyContent="center" paddingHorizontal="m" marginBottom="xs">
    {children}
  </Box>
);

export const CreditInsightsCardSkeleton = () => (
  <ProductCardSkeleton
    name="Credit Insights Card"
    eyebrow="creditInsight"
    borderColors={CI_CARD_GRADIENT}
    rows={1}
    testID="credit-insights-card-skeleton"
  />
);

export const CryptoCardSkeleton = () => (
  <ProductCardSkeleton
    name="Crypto Card"
    eyebrow="cryptoTitle"
    borderColors={CRYPTO_CARD_GRADIENT}
    testID="crypto-card-skeleton"
  />
);

export const InvestCardSkeleton = () => (
  <ProductCardSkeleton
    name="Invest Card"
    eyebrow="invest"
    borderColors={INVEST_CARD_GRADIENT}
    testID="invest-card-skeleton"
  />
);

export const CrewlineCardSkeleton = () => (
  <AnimatedBox disabledExiting>
    <Card variant="flat" padding="m" marginBottom="m" testID="crewline-card-skeleton">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Box gap="xs">
          <Text variant="title-m-medium">{templateTs1('vantuCrewlineTitle')}</Text>
          <Skeleton width={124} height={24} borderRadius={4} />
          <Skeleton width={114} height={12} borderRadius={4} />
        </Box>
        <Skeleton width={36} height={36} borderRadius={18} />
      </Box>
      <Divider marginVertical="s" />
      <Skeleton width={100} height={16} borderRadius={4} />
    </Card>
  </AnimatedBox>
);

export const WirelessPlanCardSkeleton = () => (
  <ProductCardSkeleton
    name="Wireless Plan Card"
    eyebrow="wireless"
    borderColors={WIRELESS_CARD_GRADIENT}
    rows={1}
    testID="wireless-plan-card-skeleton"
  />
);
