/** How far the customer's credit builder has come, and what it needs next. */
export function CreditBuilderTab() {
  return null;
}
