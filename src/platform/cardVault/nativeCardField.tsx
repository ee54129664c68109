import type { ComponentType } from 'react';
import { type NativeSyntheticEvent, requireNativeComponent, UIManager } from 'react-native';
import type {
  CardFieldName,
  CardFieldProps,
  CardFieldState,
  CardVaultBackEnd,
} from './cardVaultTypes';

type NativeProps = Omit<CardFieldProps, 'onStateChange'> & {
  onStateChange: (event: NativeSyntheticEvent<CardFieldState>) => void;
};

const VIEW_NAMES: Record<CardVaultBackEnd, Partial<Record<CardFieldName, string>>> = {
  ZARROW: {
    CARD_NUMBER: 'VGSCardTextField',
    CARD_EXPIRY: 'VGSExpDateTextField',
    CARD_CVC: 'VGSCvvTextField',
  },
  HALDEN: {
    CARD_NUMBER: 'VGSHaldenCardTextField',
    CARD_EXPIRY: 'VGSHaldenExpDateTextField',
    CARD_CVC: 'VGSHaldenCvvTextField',
  },
  TOKENS: { CARD_CVC: 'VGSTokensCvvTextField' },
};

/** The field that the vault's own software draws, in builds that have it. */
export function nativeCardField(
  backEnd: CardVaultBackEnd,
  name: CardFieldName,
): ComponentType<CardFieldProps> | undefined {
  const viewName = VIEW_NAMES[backEnd][name];
  if (!viewName || !UIManager.hasViewManagerConfig(viewName)) return undefined;
  const NativeField = requireNativeComponent<NativeProps>(viewName);
  return ({ onStateChange, ...props }) => (
    <NativeField {...props} onStateChange={({ nativeEvent }) => onStateChange(nativeEvent)} />
  );
}
