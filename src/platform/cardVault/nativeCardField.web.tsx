import type { ComponentType } from 'react';
import type { CardFieldName, CardFieldProps, CardVaultBackEnd } from './cardVaultTypes';

/** The vault has no software for browsers here. */
export const nativeCardField = (
  _backEnd: CardVaultBackEnd,
  _name: CardFieldName,
): ComponentType<CardFieldProps> | undefined => undefined;
