/*
 * Renders a warning dialog with a header, a line of text, an optional request id and one or two
 * buttons, and triggers a haptic when it appears. The component keeps no visibility of its own:
 * the handlers are handed on as they are, so the caller must turn `isVisible` off to close the
 * alert. The product goes to the dialog and picks the colour of both buttons.
 */
import { useEffect } from 'react';
import { useDialogText } from 'vantu-ui/accessibility/useDialogText';
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import type { IconName } from 'vantu-ui/icons/icons';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Dialog, DialogTitle } from 'vantu-ui/organisms/dialog/Dialog';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export interface AlertProps {
  isVisible: boolean;
  /**
   * Doubles as the dialog's accessibility label.
   */
  headerText?: string;
  subheaderText?: string;
  /**
   * Falls back to `contentSecondary`.
   */
  subheaderTextColor?: ColorKey;
  /** Shown so that the customer can copy it for support. */
  requestId?: string;
  icon?: IconName;
  buttonText?: string;
  onPress?: () => void;
  /**
   * Applies to the first button; the second is given no loading state.
   */
  isButtonLoading?: boolean;
  /** Without it there is no second button. */
  secondButtonText?: string;
  /**
   * Has no effect without `secondButtonText`, since the button isn't rendered then.
   */
  onSecondButtonPress?: () => void;
  onCloseButton?: () => void;
  product?: ProductName;
  /** Lets the alert be felt as an error instead of a warning. */
  isErrorHaptics?: boolean;
}

/** Tells the customer that something went wrong, and lets the phone be felt once. */
export function Alert(props: AlertProps) {
  const {
    isVisible,
    headerText,
    requestId,
    secondButtonText,
    isErrorHaptics,
    icon = 'GenericWarningCircle',
    product = 'Brand',
    onCloseButton,
    subheaderTextColor,
    subheaderText,
    onPress,
    isButtonLoading,
    buttonText,
    onSecondButtonPress,
  } = props;
  const color = getProductButtonColor(product);
  // Spread before the text's own props, so the variant, colour, alignment and test id written
  // there win over any of the same name in it.
  const text = useDialogText();

  // Keyed on visibility, so other re-renders of an open alert stay silent, while hiding and
  // showing it again is felt anew. Changing `isErrorHaptics` on an open alert triggers the haptic
  // once more, with the other type.
  useEffect(() => {
    if (isVisible) triggerHaptic(isErrorHaptics ? 'notificationError' : 'notificationWarning');
  }, [isVisible, isErrorHaptics]);

  return (
    <Dialog
      visible={isVisible}
      accessibilityLabel={headerText}
      icon={icon}
      product={product}
      zIndex={1}
      onCloseButton={onCloseButton}
      closeButtonAnalytics={['AlertButtonClose']}
      testID="alert-modal"
    >
      <Box testID="alert-content">
        <DialogTitle variant="title-m-medium" testID="alert-header">
          {headerText}
        </DialogTitle>
        <Spacer vertical="xs" />
        <Text
          {...text}
          variant="body-s-regular"
          color={subheaderTextColor ?? 'contentSecondary'}
          textAlign="center"
          testID="alert-subheader"
        >
          {subheaderText}
        </Text>
        {requestId ? (
          <Text selectable variant="title-xs-regular" textAlign="center" testID="alert-request-id">
            {templateTs1('requestId', { requestId })}
          </Text>
        ) : null}
        <Spacer vertical="xl" />
        <Button
          color={color}
          onPress={onPress}
          loading={isButtonLoading}
          analytics={['AlertButton']}
          testID="alert-button"
        >
          {buttonText}
        </Button>
        {secondButtonText ? (
          <>
            <Spacer vertical="s" />
            <Button
              variant="tertiary"
              color={color}
              onPress={onSecondButtonPress}
              analytics={['AlertSecondButton']}
              testID="alert-second-button"
            >
              {secondButtonText}
            </Button>
          </>
        ) : null}
      </Box>
    </Dialog>
  );
}
