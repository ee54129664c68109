import { ProductCardSkeleton } from '@/components/productCards/ProductCardSkeleton';
import { CRYPTO_CARD_GRADIENT } from '@/core/layout/cardGradients';

export const CryptoCardSkeleton = () => (
  <ProductCardSkeleton
    name="Crypto Card"
    eyebrow="cryptoTitle"
    borderColors={CRYPTO_CARD_GRADIENT}
    testID="crypto-card-skeleton"
  />
);
