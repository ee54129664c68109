import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { IconName } from 'vantu-ui/icons/icons';
import type { CreditBuilderState } from '@/domain/creditBuilder/CreditBuilderState';

/** What the line at the foot of the card may need; each kind of line reads its own part. */
export type UndercardRecord = {
  state?: CreditBuilderState;
  isPaymentDue: boolean;
  header?: string;
  iconName?: IconName;
  /** Dollars, as is `autoPayAmount`. */
  paymentAmount?: number;
  nextPaymentDate?: string;
  autoPayAmount?: number;
  duePaymentOffsetDays?: number;
  /** Behind the whole line. */
  onPress?: () => void;
  /** Behind its button, which is absent without it. */
  buttonCallback?: () => void;
  analytics?: AnalyticsPair;
  testID: string;
};
