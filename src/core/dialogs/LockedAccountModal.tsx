import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SpeedBumpModal, type SpeedBumpModalProps } from './SpeedBumpModal';
import './strings';

export interface LockedAccountModalProps
  extends Pick<
    SpeedBumpModalProps,
    'isVisible' | 'noIcon' | 'product' | 'primaryButtonAnalytics' | 'secondaryButtonAnalytics'
  > {
  headerTitle?: string;
  subheaderTitle?: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  onClosePress?: () => void;
  /** Whether support is reached on its page, with the dialog still open, or in the app's chat. */
  showSupportInBrowser?: boolean;
  /** Opens the chat; without it there is only the page. */
  navigateToSupportChat?: (origin: 'LOCKED_ACCOUNT_MODAL') => void;
}

/** Says that the account is locked and leads to the people who can unlock it. */
export function LockedAccountModal(props: LockedAccountModalProps) {
  const {
    headerTitle,
    subheaderTitle,
    primaryButtonText,
    secondaryButtonText,
    showSupportInBrowser = true,
    navigateToSupportChat,
    onClosePress,
    ...modal
  } = props;
  const contactSupport = () => {
    if (showSupportInBrowser || !navigateToSupportChat) {
      openUrlInBrowser(config.VANTU_SUPPORT_URL);
      return;
    }
    onClosePress?.();
    navigateToSupportChat('LOCKED_ACCOUNT_MODAL');
  };
  return (
    <SpeedBumpModal
      {...modal}
      header={headerTitle ?? templateTs1('lockedAccountModalHeader')}
      subheader={subheaderTitle ?? templateTs1('lockedAccountModalSubheader')}
      primaryButton={primaryButtonText ?? templateTs1('contactSupport')}
      onPrimaryPress={contactSupport}
      secondaryButton={secondaryButtonText ?? templateTs1('close')}
      onSecondaryPress={onClosePress}
      onClosePress={onClosePress}
      testID="locked-account"
    />
  );
}
