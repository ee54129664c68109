import type { ComponentType } from 'react';
import type { CardFieldName, CardFieldProps, CardVaultBackEnd } from './cardVaultTypes';

/** In browsers the vault draws inputs alone, which `vaultInput` gives. */
export const nativeCardField = (
  _backEnd: CardVaultBackEnd,
  _name: CardFieldName,
): ComponentType<CardFieldProps> | undefined => undefined;
