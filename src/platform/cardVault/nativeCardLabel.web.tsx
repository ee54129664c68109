import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import type { CardFieldName } from './cardVaultTypes';

/** The vault has no software for browsers here. */
export const nativeCardLabel = (_name: CardFieldName): ComponentType<ViewProps> | undefined =>
  undefined;
