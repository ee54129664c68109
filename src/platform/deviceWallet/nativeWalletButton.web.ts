import type { ComponentType } from 'react';
import type { WalletButtonName, WalletButtonProps } from './WalletButtonProps';

/** The wallets have no software for browsers here. */
export const nativeWalletButton = (
  _name: WalletButtonName,
): ComponentType<WalletButtonProps> | undefined => undefined;
