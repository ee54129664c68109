import { IconCell } from 'vantu-ui/molecules/cells/IconCell';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';
import type { UndercardRecord } from './UndercardRecord';

const COLOR = 'productCreditBuilderPrimary';

export function CreditBuilderStateUndercardInProgress(record: UndercardRecord) {
  const { header, iconName, onPress, analytics, testID } = record;
  const shared = { leftColumnSecondaryLabel: header, onPress, analytics };
  if (!iconName) return <SmallCell {...shared} chevron={false} testID={`${testID}-in-progress`} />;
  return <IconCell {...shared} iconName={iconName} color={COLOR} testID={testID} />;
}

export const CreditBuilderStateUndercardCompleted = ({
  onPress,
  analytics,
  testID,
}: UndercardRecord) => (
  <IconCell
    iconName="CreditBuilderPopper"
    color={COLOR}
    leftColumnSecondaryLabel={templateTs1('creditBuilderCardCompletedHeader')}
    onPress={onPress}
    analytics={analytics}
    testID={testID}
  />
);
