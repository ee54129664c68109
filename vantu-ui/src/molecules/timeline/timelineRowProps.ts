import type { IconName } from '../../icons/icons';
import type { ColorKey } from '../../theme/colors';
import type { TIMELINE } from '../../theme/timeline';

/** One step of a timeline, as screens give it. */
export interface TimelineItem {
  header?: string;
  subheader?: string;
  subHeaderTextColor?: ColorKey;
  testID?: string;
  /** Marks a step that is done, has failed or needs attention; a step still ahead has none. */
  icon?: IconName;
  iconColor?: ColorKey;
  /** Fills the marker behind the icon. */
  wellColor?: ColorKey;
  /** Fills the marker of a step without an icon. */
  noIconFillColor?: ColorKey;
  isPending?: boolean;
  /** Whether a line leads on to the next step. */
  timeline?: boolean;
  chevron?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  hasDisabledStyle?: boolean;
  linkHeader?: boolean;
  linkHeaderProductColor?: ColorKey;
  isHeaderMultiLine?: boolean;
}

export interface TimelineRowProps extends TimelineItem {
  completeColor?: ColorKey;
  isLastItem?: boolean;
  timelineHeight?: keyof typeof TIMELINE.timelineSize;
}
