/** First steps that the banking service asks of new customers, below `BANKING_BASE_URL`. */
export const CHECKLIST_PATHS = {
  CHECKLISTS: '/activation-checklists',
  ENROLL: '/activation-checklists/enroll',
  DISMISS: '/activation-checklists/dismiss',
} as const;

export type ChecklistTaskType =
  | 'funding'
  | 'additional-funding'
  | 'debit-funding'
  | 'activate-card'
  | 'add-native-card'
  | 'direct-deposit'
  | 'unlock-vantu-cash-plus'
  | 'order-card'
  | 'activate-offer'
  | 'redeem-offer'
  | 'make-a-purchase'
  | 'create-savings-goal'
  | 'enable-pay-autosave'
  | 'enroll-in-credit-insights'
  | 'switch-card-payments';

export type ChecklistTask = {
  /** A `ChecklistTaskType`, or one that this version of the app doesn't know. */
  client_key: string;
  title: string;
  description?: string;
  is_completed: boolean;
};

export type BankingActivationChecklist = {
  checklist_id: string;
  visible: boolean;
  /** "WAITING_ENROLLMENT" until the customer begins. */
  progress_status: string;
  tasks: ChecklistTask[];
  completed_tasks: number;
  total_tasks: number;
  expire_in_days?: number;
  expires_at?: string;
  client_display: { tile: { header: string; subheader: string; cta_text: string } };
  /** Dollars for who finishes in time. */
  bonus_amount?: number;
};

export type ChecklistCommandBody = { user_id: string; checklist_id: string };
