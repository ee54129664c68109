import type { ComponentType } from 'react';
import { requireNativeComponent, UIManager } from 'react-native';
import type { WalletButtonName, WalletButtonProps } from './WalletButtonProps';

/** The button that the wallet's own software draws, in builds that have it. Ask once for each. */
export const nativeWalletButton = (
  name: WalletButtonName,
): ComponentType<WalletButtonProps> | undefined =>
  UIManager.hasViewManagerConfig(name)
    ? requireNativeComponent<WalletButtonProps>(name)
    : undefined;
