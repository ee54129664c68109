import type { CardFieldName } from '@/platform/cardVault/cardVaultTypes';
import { nativeCardLabel } from '@/platform/cardVault/nativeCardLabel';
import { StandInCardLabel } from '@/platform/cardVault/StandInCardLabel';

/** As large as the box around it. No part of the app can read what the vault writes there. */
const cardLabel = (name: CardFieldName) => {
  const NativeLabel = nativeCardLabel(name);
  return () => (NativeLabel ? <NativeLabel style={FILL} /> : <StandInCardLabel name={name} />);
};

const FILL = { flex: 1 };

export const VGSShowCardNumberLabel = cardLabel('CARD_NUMBER');
export const VGSShowExpDateLabel = cardLabel('CARD_EXPIRY');
export const VGSShowCvvLabel = cardLabel('CARD_CVC');
