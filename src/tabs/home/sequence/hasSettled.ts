import type { L1Status } from '@/domain/l1Queries/l1Status';

/** Whether all is known of a product, as far as it can be. Before its first request nothing loads yet. */
export const hasSettled = (product: L1Status, isHeld: boolean): boolean =>
  !isHeld || !(product.isLoading || product.isUninitialized);
