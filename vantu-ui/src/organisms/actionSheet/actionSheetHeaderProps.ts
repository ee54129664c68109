import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import type { IconName } from '../../icons/icons';
import type { ColorKey } from '../../theme/colors';

export interface SheetCloseAction {
  onCloseActionPress: () => void;
  analytics?: AnalyticsPair;
}

export interface SheetLeftAction {
  onLeftActionPress?: () => void;
  analytics?: AnalyticsPair;
  leftActionDisabled?: boolean;
  leftActionIcon?: IconName;
  leftActionText?: string;
}

export type SheetTitleSize = 'xs' | 's' | 'm' | 'l' | 'xl';

export interface ActionSheetHeaderProps {
  title?: string;
  titleColor?: ColorKey;
  titleSize?: SheetTitleSize;
  productTitle?: string;
  subTitle?: string;
  subTitleColor?: ColorKey;
  closeAction?: SheetCloseAction;
  leftAction?: SheetLeftAction;
  backgroundColor?: ColorKey;
  testId?: string;
}
