import { createContext, useContext } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ProductName } from 'vantu-ui/theme/productNames';

interface SpeedBumpButton {
  text?: string;
  analytics?: AnalyticsPair;
  onPress?: () => void;
}

export interface SpeedBump {
  icon?: IconName;
  header?: string;
  primaryBody?: string;
  product?: ProductName;
  primaryButton: SpeedBumpButton;
  /** Shown only when it does something. */
  secondaryButton?: SpeedBumpButton;
  /** Runs after the close cross has hidden the dialog. */
  onCloseButton?: () => void;
  testID?: string;
}

/** Stops the customer with one dialog over whichever screen is in view. */
export const SpeedBumpDialogContext = createContext<{ showDialog: (speedBump: SpeedBump) => void }>(
  { showDialog: () => {} },
);

export const useSpeedBumpDialog = () => useContext(SpeedBumpDialogContext);
