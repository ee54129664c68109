import type { ComponentType } from 'react';
import type { CardVault, VaultInputProps } from './cardVaultTypes';

/** Phones have whole fields of the vault's own, which `nativeCardField` gives. */
export const vaultInput = (_vault: CardVault): ComponentType<VaultInputProps> | undefined =>
  undefined;
