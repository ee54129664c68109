import { useNavigation } from '@react-navigation/native';
import { createSelector } from '@reduxjs/toolkit';
import type { Enrollments } from '@/core/enrollments/Enrollments';
import { selectEnrollments } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  selectAllInProgressLoans,
  selectPayLaterLoanId,
} from '@/domain/payLater/payLaterSelectors';
import { ENROLLMENT_PRODUCT_TYPE } from './chatTypes';
import type { ChatProductType } from './endpoints';
import { isChatActive, selectSupportChat } from './supportChatSlice';

export type SupportChatFirstScreen = {
  screen: 'SupportChat' | 'SupportChatSelectionPage' | 'PayLaterChatSelectionPage';
  productType?: ChatProductType;
  productId?: string;
};

/** What the customer can get help with, each once. */
export const selectChatUserProductTypes = createSelector(
  selectEnrollments,
  (enrollments: Enrollments = {}): ChatProductType[] => {
    const keys = Object.keys(enrollments) as (keyof Enrollments)[];
    return [...new Set(keys.flatMap((key) => ENROLLMENT_PRODUCT_TYPE[key] ?? []))];
  },
);

/** Where support begins: in the chat that goes on, or else with what there is to choose from. */
export function selectSupportChatFirstScreen(state: RootState): SupportChatFirstScreen {
  if (!selectUserId(state)) return { screen: 'SupportChat' };
  const { participant, status } = selectSupportChat(state);
  if (participant && (isChatActive({ status }) || status === 'closed')) {
    const { product_type: productType, product_id: productId } = participant;
    return { screen: 'SupportChat', productType, productId };
  }
  const [productType, ...others] = selectChatUserProductTypes(state);
  if (others.length > 0) return { screen: 'SupportChatSelectionPage' };
  if (productType === 'VANTU_PARTNER_POS_LOAN') return { screen: 'PayLaterChatSelectionPage' };
  return { screen: 'SupportChat', productType };
}

/** Opens support for somebody who hasn't said yet what it is about. */
export function useNavigateToSupportChat() {
  const { navigate } = useNavigation();
  const first = useAppSelector(selectSupportChatFirstScreen, isSameScreen);
  const loanId = useAppSelector(selectOnlyLoanId);
  return (origin: string) => {
    const { screen, productType = 'DDA', productId } = first;
    if (screen === 'SupportChat') {
      navigate('Profile', { screen, params: { origin, productType, productId } });
    } else if (screen === 'PayLaterChatSelectionPage') {
      navigate('Profile', { screen, params: { origin, loanId } });
    } else navigate('Profile', { screen, params: { origin } });
  };
}

/** Whoever pays several purchases off says which one is meant. */
const selectOnlyLoanId = (state: RootState) =>
  selectAllInProgressLoans(state).length > 1 ? undefined : selectPayLaterLoanId(state);

export const isSameScreen = (one: SupportChatFirstScreen, other: SupportChatFirstScreen) =>
  one.screen === other.screen &&
  one.productType === other.productType &&
  one.productId === other.productId;
