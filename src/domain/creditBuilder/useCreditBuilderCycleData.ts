/*
 * Chooses the header, subheader and icon for the credit builder card from the latest activity card
 * in the store, with default texts where there is none.
 */
import type { IconName } from 'vantu-ui/icons/icons';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectLatestCreditBuilderActivityCard } from './creditBuilderSelectors';
import './strings';

/**
 * Typed with `undefined` because the message type is any string, which makes the fallback icon
 * necessary.
 */
const ICONS: Record<string, IconName | undefined> = {
  FIRST_CYCLE_DAY_16: 'GoalsTarget',
  RECURRING_CYCLE_DAY_16: 'GoalsTarget',
  RECURRING_CYCLE_DAY_8: 'AccountStatements',
  PAYMENT_DUE_TODAY_REMINDER: 'CreditBuilderCalendar',
  PAYMENT_DUE_REMINDER: 'CreditBuilderCalendar',
  CREDIT_SCORE_INCREASE: 'CreditBuilderIncrease',
};

/** The newest message about the account, or what always holds. */
export function useCreditBuilderCycleData(account: { pocketId?: string; userId: string }) {
  const { pocketId = '', userId } = account;
  const card = useAppSelector(selectLatestCreditBuilderActivityCard(pocketId, userId));
  // Each field falls back by itself: a card with a headline but no message keeps its headline
  // above the default subheader.
  return {
    header: card?.headline ?? templateTs1('creditBuilderDefaultActivityCardHeader'),
    subheader: card?.message ?? templateTs1('creditBuilderDefaultActivityCardSubheader'),
    messageType: card?.message_type,
    iconName: ICONS[card?.message_type ?? ''] ?? 'CreditBuilderPopper',
  };
}
