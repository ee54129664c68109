import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useImperativeAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { CloseButton } from '@/core/header/headerButtons';
import { renderNavigationHeader } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type Props = {
  onClose: () => void;
  hideMinimizeButton?: boolean;
  /** Who the customer talks to, where that is known. */
  agentName?: string;
};

/** Puts a chat's header on its screen: the ways to leave the chat open, and to end it. */
export function useChatScreenHeader({ onClose, hideMinimizeButton, agentName }: Props) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    const header = () =>
      renderNavigationHeader({
        title: templateTs1('navigationSupportTitle'),
        subtitle: agentName && templateTs1('supportChatWith', { name: agentName }),
        canGoBack: false,
        headerRight: () => (
          <>
            {hideMinimizeButton ? null : <MinimizeButton />}
            <Spacer horizontal="m" />
            <CloseButton onPress={onClose} />
          </>
        ),
      });
    navigation.setOptions({ header });
  }, [navigation, onClose, hideMinimizeButton, agentName]);
}

/** Leaves the screen, and the chat as it is. */
function MinimizeButton() {
  const leave = useLeaveChatScreen();
  const announce = useImperativeAccessibilityAnnouncement();
  return (
    <NavigationHeaderAction
      icon="GenericMinus"
      accessibilityLabel={templateTs1('supportChatHeaderMinimizeLeftTitle')}
      accessibilityHint={templateTs1('supportChatHeaderMinimizeLeftTitle')}
      analytics={['MinimizeSupport']}
      onPress={() => {
        announce(templateTs1('supportChatHeaderMinimizeLeftAnnouncement'), 'polite');
        leave();
      }}
      testID="minimize-nav-button"
    />
  );
}

export function useLeaveChatScreen() {
  const navigation = useNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.navigate('Landing');
  };
}
