import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';

/** Heads pages that send the customer to somebody who helps. */
export const SupportBadge = () => (
  <CircleWell size="huge" color="backgroundTertiary" testID="support-badge">
    <VANTUIcon name="AccountSupport" size="xxl" product="Cash" testID="support-badge-icon" />
  </CircleWell>
);
