import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import {
  NavigationHeaderAction,
  type NavigationHeaderActionProps,
  NavigationHeaderTextAction,
} from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { getKitString } from 'vantu-ui/text/getKitString';
import { unlessHeld } from '@/core/loader/useHoldPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type HeaderNavigation, leaveScreen, type NavigationAction } from './leaveScreen';
import './strings';

interface LeaveButtonProps
  extends Pick<NavigationHeaderActionProps, 'analytics' | 'color' | 'disabled' | 'onPress'> {
  navigation?: HeaderNavigation;
  /** The step a press takes, unless `onPress` takes its place. */
  navigationAction?: NavigationAction;
}

type Props = LeaveButtonProps &
  NavigationHeaderActionProps & { navigationAction: NavigationAction };

/** What the back and the close button have in common. */
function LeaveButton({ navigation, navigationAction, onPress, ...action }: Props) {
  const leave = navigation && (() => leaveScreen(navigation, navigationAction));
  return <NavigationHeaderAction {...action} onPress={unlessHeld(onPress ?? leave)} />;
}

export const BackButton = ({ navigationAction = 'go-back', ...props }: LeaveButtonProps) => (
  <LeaveButton
    {...props}
    navigationAction={navigationAction}
    icon="GenericChevronLeft"
    accessibilityLabel={getKitString('back')}
    testID="back-nav-icon"
  />
);

export const CloseButton = ({ navigationAction = 'pop-to-top', ...props }: LeaveButtonProps) => (
  <LeaveButton
    {...props}
    navigationAction={navigationAction}
    icon="GenericClose"
    accessibilityLabel={getKitString('close')}
    accessibilityHint={templateTs1('closeScreenAccessibilityHint')}
    testID="close-nav-icon"
  />
);

interface HeaderButtonOptions extends LeaveButtonProps {
  /** For a button on a bright header. */
  dark?: boolean;
}

/** What back and close buttons are told by the records they are made from. */
const toButtonProps = ({ dark, color, ...button }: HeaderButtonOptions): LeaveButtonProps => ({
  ...button,
  color: dark ? 'accentAExtraDark' : undefined,
});

export const createNavigationBackButton = (options: HeaderButtonOptions) => () => (
  <BackButton {...toButtonProps(options)} />
);

export const createNavigationCloseButton = (options: HeaderButtonOptions) => () => (
  <CloseButton {...toButtonProps(options)} />
);

export const createNavigationCloseButtonWithCustomColor = (options: LeaveButtonProps) => () => (
  <CloseButton {...options} />
);

interface InfoButtonProps {
  onPress?: () => void;
  analytics?: AnalyticsPair;
}

const INFO_ANALYTICS: AnalyticsPair = ['InfoButton'];

export const InfoButton = ({ onPress, analytics = INFO_ANALYTICS }: InfoButtonProps) => (
  <NavigationHeaderAction
    icon="GenericLocalInfo"
    accessibilityLabel={templateTs1('infoButton')}
    onPress={onPress}
    analytics={analytics}
    testID="info-nav-button"
  />
);

export const createNavigationInfoButton =
  (options: InfoButtonProps & { onPress: () => void }) => () => (
    <InfoButton onPress={options.onPress} analytics={options.analytics} />
  );

const SHARE_ANALYTICS: AnalyticsPair = ['ShareButton'];

export const ShareButton = ({ onPress }: { onPress?: () => void }) => (
  <NavigationHeaderTextAction
    text={templateTs1('shareButton')}
    onPress={onPress}
    analytics={SHARE_ANALYTICS}
    testID="share-nav-button"
  />
);

/** The option that puts the way to the support chat on a screen's header. */
export const supportChatHeaderRight = (options: { onSupportChatPress: () => void }) => ({
  headerRight: () => (
    <NavigationHeaderAction
      icon="AccountSupport"
      iconSize="l"
      accessibilityLabel={templateTs1('supportChatButton')}
      onPress={options.onSupportChatPress}
      testID="support-chat-nav-button"
    />
  ),
});
