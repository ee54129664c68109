import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ChatProductType } from '@/domain/supportChat/endpoints';

/** What a chat with the card's issuer is about, when it's about one of its transactions. */
export type CreditCardChatReason = {
  transaction: { amount: number; transaction_date?: string };
  merchantName: string;
};

/** Opened over the tabs, in the profile's stack. `origin` names the place that the customer comes from. */
export type SupportChatRoutes = {
  SupportChat: {
    origin: string;
    productType?: ChatProductType;
    productId?: string;
    creditCardChatReason?: CreditCardChatReason;
  };
  /** For customers of several products. */
  SupportChatSelectionPage: { origin: string };
};

/** The chat before anybody is signed in. `origin` as above. */
export type SignedOutChatRoutes = { SupportChatAuth: { origin: string } };

/** Opened by the link in a message that is sent during a call with support. */
export type CustomerSupportRoutes = {
  IVRIdentificationVerified: undefined;
  IVRIdentificationNotVerified: undefined;
  IVRIdentificationTimeout: undefined;
  IVRIdentificationAlreadyResponded: undefined;
  IVRIdentificationConfirmation: { commTypeUnhashed: string; idempotencyKey: string };
};

export type CustomerSupportStackRoutes = {
  CustomerSupport: NavigatorScreenParams<CustomerSupportRoutes>;
};
