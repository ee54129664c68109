import type { ComponentType } from 'react';
import { CreditBuilderState } from '@/domain/creditBuilder/creditBuilderStatus';
import {
  CreditBuilderStateUnderCardAutopayOn,
  CreditBuilderStateUndercardAutopayAtRisk,
  CreditBuilderStateUndercardAutopayError,
  CreditBuilderStateUndercardAutopayOff,
  CreditBuilderStateUndercardCompleted,
  CreditBuilderStateUndercardInProgress,
  CreditBuilderStateUndercardOverdue,
  type UndercardRecord,
} from './undercardLines';

type Line = ComponentType<UndercardRecord>;

function always(line: Line) {
  return { due: line, notDue: line };
}

/** By whether a payment is due in this cycle. */
const LINES: Record<CreditBuilderState, { due: Line; notDue: Line }> = {
  [CreditBuilderState.AutopayOff]: {
    due: CreditBuilderStateUndercardAutopayOff,
    notDue: CreditBuilderStateUndercardInProgress,
  },
  [CreditBuilderState.AutopayOn]: {
    due: CreditBuilderStateUnderCardAutopayOn,
    notDue: CreditBuilderStateUndercardInProgress,
  },
  [CreditBuilderState.AutopayError]: always(CreditBuilderStateUndercardAutopayError),
  [CreditBuilderState.AutopayAtRisk]: always(CreditBuilderStateUndercardAutopayAtRisk),
  [CreditBuilderState.Overdue]: always(CreditBuilderStateUndercardOverdue),
  [CreditBuilderState.Completed]: always(CreditBuilderStateUndercardCompleted),
};

/** Where the current payment stands, and what the customer can do about it. */
export function CreditBuilderStateUndercard(record: UndercardRecord) {
  const lines = record.state && LINES[record.state];
  if (!lines) return null;
  const Line = record.isPaymentDue ? lines.due : lines.notDue;
  return <Line {...record} />;
}
