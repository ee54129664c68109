import { type NativeSyntheticEvent, requireNativeComponent, UIManager } from 'react-native';
import type { AddToWalletViewProps } from './cardWallet';
import { PlayedAddToWallet } from './PlayedAddToWallet';

type NativeProps = Omit<AddToWalletViewProps, 'onComplete' | 'standInAddress'> & {
  onCompleteAction: (event: NativeSyntheticEvent<{ error?: string }>) => void;
};

const NAME = 'AddToWalletView';

/** Only some builds have it. */
const NativeView = UIManager.hasViewManagerConfig(NAME)
  ? requireNativeComponent<NativeProps>(NAME)
  : undefined;

/** Opens the phone's wallet to take a card, and says how that ended. */
export function AddToWalletView(props: AddToWalletViewProps) {
  if (!NativeView) return <PlayedAddToWallet {...props} />;
  const { onComplete, standInAddress, ...card } = props;
  return <NativeView {...card} onCompleteAction={({ nativeEvent }) => onComplete(nativeEvent)} />;
}
