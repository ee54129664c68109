import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';

interface SettingsCellProps {
  label: string;
  icon?: IconName;
  iconTestID: string;
  /** The cell is left out where there is nowhere to go. */
  onPress: (() => void) | undefined;
  borderBottom?: boolean;
  /** False for what is done here, on no other screen. */
  chevron?: boolean;
  analytics: AnalyticsPair;
  testID: string;
}

/** Leads to something that customers do with their card. */
export function SettingsCell(props: SettingsCellProps) {
  const {
    label,
    icon,
    iconTestID,
    onPress,
    borderBottom = true,
    analytics,
    testID,
    chevron,
  } = props;
  if (!onPress) return null;
  return (
    <SmallCell
      leftColumnPrimaryLabel={label}
      multilinePrimaryLabel
      LeftmostColumn={icon && <VANTUIcon name={icon} size="sxl" testID={iconTestID} />}
      onPress={onPress}
      borderBottom={borderBottom}
      chevron={chevron}
      analytics={analytics}
      testID={testID}
    />
  );
}
