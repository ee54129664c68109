import { requireNativeComponent, UIManager, type ViewProps } from 'react-native';
import type { CardFieldName } from './cardVaultTypes';

const VIEW_NAMES: Record<CardFieldName, string> = {
  CARD_NUMBER: 'VGSCardLabel',
  CARD_EXPIRY: 'VGSExpDateLabel',
  CARD_CVC: 'VGSCvvLabel',
};

/** The label that the vault's own software writes into, in builds that have it. */
export const nativeCardLabel = (name: CardFieldName) =>
  UIManager.hasViewManagerConfig(VIEW_NAMES[name])
    ? requireNativeComponent<ViewProps>(VIEW_NAMES[name])
    : undefined;
