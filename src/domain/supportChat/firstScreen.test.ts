import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import type { RootState } from '@/core/store/rootReducer';
import type { ChatParticipant } from './endpoints';
import { selectSupportChatFirstScreen } from './firstScreen';
import type { ChatStatus } from './supportChatSlice';

type Situation = { products?: EnrollmentKey[]; userId?: string; chat?: ChatStatus };

const participant: ChatParticipant = {
  contact_id: 'chat',
  product_type: 'CRYPTO',
  is_requested_product_type: true,
};

const stateOf = ({ products = [], userId = 'carlos', chat }: Situation) =>
  ({
    user: { user: { id: userId } },
    session: { session: { enrollments: Object.fromEntries(products.map((key) => [key, {}])) } },
    supportChat: { status: chat ?? 'not_connected', participant: chat && participant },
  }) as unknown as RootState;

test.each<[string, Situation, object]>([
  ['nobody', { userId: '', products: ['vantu_crypto'] }, { screen: 'SupportChat' }],
  ['a customer without products', {}, { screen: 'SupportChat' }],
  [
    'one whose products are all part of checking',
    { products: ['vantu_banking', 'vantu_credit_builder'] },
    { screen: 'SupportChat', productType: 'DDA' },
  ],
  [
    'one of several products',
    { products: ['vantu_partner_pos_loan', 'vantu_wallet'] },
    { screen: 'SupportChatSelectionPage' },
  ],
  [
    'one of the small checking account and the wallet',
    { products: ['vantu_banking_lite', 'vantu_wallet'] },
    { screen: 'SupportChatSelectionPage' },
  ],
  [
    'one who only pays purchases off',
    { products: ['vantu_partner_pos_loan'] },
    { screen: 'PayLaterChatSelectionPage' },
  ],
  [
    'one whose chat goes on without a line',
    { products: ['vantu_banking', 'vantu_wallet'], chat: 'closed' },
    { screen: 'SupportChat', productType: 'CRYPTO' },
  ],
  [
    'one whose chat has ended',
    { products: ['vantu_banking', 'vantu_wallet'], chat: 'ended' },
    { screen: 'SupportChatSelectionPage' },
  ],
])('support begins for %s', (_, situation, expected) => {
  expect(selectSupportChatFirstScreen(stateOf(situation))).toEqual(expected);
});
