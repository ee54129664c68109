/*
 * Draws the navigator for the introduction screen while the selector says that the feature is
 * available, and nothing otherwise.
 */
import { makeStack } from '@/core/navigation/makeStack';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsDebitOCTFeatureAvailable } from '@/domain/bankingUser/bankingFeatureSelectors';
import { DebitOCTAddDebitCardInfo } from './DebitOCTAddDebitCardInfo';
import type { DebitOCTDetailRoutes } from './routes';

/**
 * Built at module level so that it stays the same component between renders; made inside one, it
 * would remount and lose its place.
 */
const Stack = makeStack<DebitOCTDetailRoutes>(
  { DebitOCTAddDebitCardInfo },
  { screenOptions: { presentation: 'containedModal' } },
);

/** Introduces instant transfers to those who can make them. */
export const DebitOCTDetailStack = () =>
  useAppSelector(selectIsDebitOCTFeatureAvailable) ? <Stack /> : null;
