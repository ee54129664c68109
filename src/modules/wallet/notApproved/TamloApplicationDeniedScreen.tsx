import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { landOn } from '@/core/navigation/landOn';
import { WALLET_LANDING } from '@/domain/wallet/walletLanding';
import type { WalletRoutes } from '../routes';
import { GenericApplicationDenied } from './GenericApplicationDenied';

type Props = NativeStackScreenProps<WalletRoutes, 'TamloApplicationDenied'>;

/** For customers of the wallet whose application for a checking account wasn't approved. */
export const TamloApplicationDeniedScreen = ({ navigation }: Props) => (
  <GenericApplicationDenied onDismiss={() => landOn(navigation, WALLET_LANDING)} />
);
