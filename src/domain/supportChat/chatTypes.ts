import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import type { ChatParticipant, ChatProductType } from './endpoints';

/** Who runs a chat: the contact centre, the pay-later lender's service, or the card issuer. */
export type ChatType = 'TAMLO' | 'PAY_LATER' | 'CREDIT_CARD';

/** How a chat looks. */
export type ChatProduct = 'Brand' | 'CreditCard' | 'Loans';

export const isCreditCardChatType = (type?: string) => type === 'CREDIT_CARD';

export const isPayLaterChatType = (type?: string) =>
  type === 'PAY_LATER' || type === 'LOAN' || type === 'VANTU_PARTNER_POS_LOAN';

/** Nothing when the record opens no chat. */
export function determineChatType(participant: ChatParticipant): ChatType | undefined {
  if (isCreditCardChatType(participant.product_type)) return 'CREDIT_CARD';
  if (isPayLaterChatType(participant.product_type)) {
    return participant.websocket_url ? 'PAY_LATER' : undefined;
  }
  return participant.participant_token ? 'TAMLO' : undefined;
}

export function getChatProduct(type?: string): ChatProduct {
  if (isCreditCardChatType(type)) return 'CreditCard';
  return isPayLaterChatType(type) ? 'Loans' : 'Brand';
}

/** What customers of each product get help with. Checking covers what belongs to it. */
export const ENROLLMENT_PRODUCT_TYPE: Partial<Record<EnrollmentKey, ChatProductType>> = {
  crewline: 'CREWLINE',
  vantu_banking: 'DDA',
  vantu_banking_lite: 'DDA',
  vantu_cash_advance: 'DDA',
  vantu_credit_builder: 'DDA',
  vantu_credit_card: 'CREDIT_CARD',
  vantu_crypto: 'CRYPTO',
  vantu_invest: 'INVEST',
  vantu_partner_pos_loan: 'VANTU_PARTNER_POS_LOAN',
  vantu_pos_loan: 'LOAN',
  vantu_wallet: 'VANTU_WALLET',
  tamlo_wireless: 'WIRELESS_PLAN',
};
