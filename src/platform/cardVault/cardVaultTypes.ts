import type { StyleProp, ViewStyle } from 'react-native';

/** The back ends that take card data, each with a collector of its own. */
export type CardVaultBackEnd = 'ZARROW' | 'HALDEN' | 'TOKENS';

export type CardFieldName = 'CARD_NUMBER' | 'CARD_EXPIRY' | 'CARD_CVC';

/** All that the app learns of what is typed. */
export type CardFieldState = {
  /** The text is complete and can be right. */
  isValid: boolean;
  /** The customer hasn't filled it in yet. */
  isFieldUnedited: boolean;
  /** Absent until the field has told anything. */
  isEmpty?: boolean;
  /** The card's last month has passed. Not all of the vault's software tells. */
  isExpired?: boolean;
};

export type CardSubmission = {
  accessToken: string;
  /** The vault's way to the back end. */
  routeId: string;
  path: string;
  /** What the app adds to the card data. */
  body: object;
  appVersion: string;
};

export type CardVaultReply = {
  /** The reply's status. */
  code: number;
  requestId: string;
  /** What the back end answered, as JSON text. */
  body?: string;
  /** The same when it refused. */
  error?: string;
};

export interface CardFieldProps {
  label?: string;
  /** Filled in for the customer, for instance from a scanned card. */
  text?: string;
  /** Takes the focus once the screen has settled, where the vault's software lets it. */
  autoFocusWithDelay?: boolean;
  flex?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onStateChange: (state: CardFieldState) => void;
}
