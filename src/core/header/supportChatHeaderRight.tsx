import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { templateTs1 } from '@/core/strings/templateTs1';
import './headerStrings';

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
