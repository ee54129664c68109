import { makeStack } from '@/core/navigation/makeStack';
import {
  ConfirmPermanentCardAddress,
  ConfirmPermanentCardAddressManual,
  ConfirmPermanentCardAddressSearch,
} from './addressScreens';
import type { ConfirmPermanentCardRoutes } from './routes';
import { TempCardExpirationStatusScreen } from './TempCardExpirationStatusScreen';

export const ConfirmPermanentCardStack = makeStack<ConfirmPermanentCardRoutes>({
  ConfirmPermanentCardAddress,
  ConfirmPermanentCardAddressSearch,
  ConfirmPermanentCardAddressManual,
  TempCardExpirationStatus: TempCardExpirationStatusScreen,
});
