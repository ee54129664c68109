import {
  NavigationHeaderAction,
  type NavigationHeaderActionProps,
} from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { type HeaderNavigation, leaveScreen, type NavigationAction } from './leaveScreen';

export interface LeaveButtonProps
  extends Pick<NavigationHeaderActionProps, 'analytics' | 'color' | 'disabled' | 'onPress'> {
  navigation?: HeaderNavigation;
  /** The step a press takes, unless `onPress` takes its place. */
  navigationAction?: NavigationAction;
}

type Props = LeaveButtonProps &
  NavigationHeaderActionProps & { navigationAction: NavigationAction };

/** What the back and the close button have in common. */
export function LeaveButton({ navigation, navigationAction, onPress, ...action }: Props) {
  const leave = navigation && (() => leaveScreen(navigation, navigationAction));
  return <NavigationHeaderAction {...action} onPress={onPress ?? leave} />;
}
