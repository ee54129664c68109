import type { Ref } from 'react';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import type { ColorKey } from '../../theme/colors';
import type { ActionSheetContentProps } from './ActionSheetContent';
import type { Dismissal } from './useIsDismissible';
import type { SheetHandle } from './useSheet';

export interface ActionSheetProps
  extends Omit<ActionSheetContentProps, 'defaultCloseAction' | 'isDismissibleCloseButton'> {
  actionSheetRef: Ref<SheetHandle>;
  /** The sheet's name for analytics; an empty one reports nothing. */
  analytics: AnalyticsPair;
  /** The heights it rests at: points, or shares such as "50%". */
  snapPoints?: (number | string)[];
  /** One height in points, where there are no snap points. */
  height?: number;
  /** The snap point it opens at. */
  index?: number;
  isDismissible?: Dismissal;
  hideHandle?: boolean;
  backgroundColor?: ColorKey;
  onDismiss?: () => void;
}
