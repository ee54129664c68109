/*
 * Fills the screen with a closing message: an icon, a title, a subtitle, and one or two buttons at
 * the foot. The outer component only hands visibility, title and test id to the dialog layer, and
 * passes the rest on to the page inside it. Nothing here hides the dialog: the owner has to set
 * isVisible to false from a button's handler.
 */
import { useWindowDimensions } from 'react-native';
import { useDialogText } from 'vantu-ui/accessibility/useDialogText';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import type { IconName } from 'vantu-ui/icons/icons';
import { Button } from 'vantu-ui/molecules/button/Button';
import { IconCircle } from 'vantu-ui/molecules/IconCircle';
import { DialogTitle } from 'vantu-ui/organisms/dialog/Dialog';
import { DialogLayer } from 'vantu-ui/overlay/DialogLayer';
import { useEndsWaiting } from 'vantu-ui/overlay/useEndsWaiting';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';

interface ConfirmationModalProps {
  isVisible: boolean;
  icon: IconName;
  title: string;
  subtitle: string;
  primaryButtonTitle: string;
  primaryButtonOnPress: () => void;
  /**
   * Needed along with the handler below: a title or a handler alone shows no second button, and
   * nor does an empty title.
   */
  secondaryButtonTitle?: string;
  /** Without it there is no second button. */
  secondaryButtonOnPress?: () => void;
  /**
   * Prefix for the ids inside, so "x" gives "x-page", "x-primary-button" and "x-secondary-button".
   */
  testID: string;
}

/** Says over the whole screen that something about the credit card is done. */
export function ConfirmationModal({ isVisible, ...page }: ConfirmationModalProps) {
  // A request to close does the same as the primary button, so that handler has to be fit for
  // leaving the dialog too.
  return (
    <DialogLayer
      visible={isVisible}
      variant="opaque"
      accessibilityLabel={page.title}
      onRequestClose={page.primaryButtonOnPress}
      testID={page.testID}
    >
      <ConfirmationPage {...page} />
    </DialogLayer>
  );
}

function ConfirmationPage(props: Omit<ConfirmationModalProps, 'isVisible'>) {
  const {
    icon,
    title,
    subtitle,
    testID,
    secondaryButtonTitle,
    secondaryButtonOnPress,
    primaryButtonOnPress,
    primaryButtonTitle,
  } = props;
  // Called here and not in ConfirmationModal, so that the dialog's hooks run beneath DialogLayer.
  const text = useDialogText();
  useEndsWaiting();
  return (
    <Box width={useWindowDimensions().width} flex={1}>
      <ScrollLayout
        testID={`${testID}-page`}
        footer={
          <>
            <Button
              color="productCreditCard"
              onPress={primaryButtonOnPress}
              analytics={['CreditCardConfirmModalPrimaryButton']}
              testID={`${testID}-primary-button`}
            >
              {primaryButtonTitle}
            </Button>
            {secondaryButtonTitle && secondaryButtonOnPress ? (
              <Button
                variant="tertiary"
                color="productCreditCard"
                onPress={secondaryButtonOnPress}
                analytics={['CreditCardConfirmModalSecondaryButton']}
                testID={`${testID}-secondary-button`}
              >
                {secondaryButtonTitle}
              </Button>
            ) : null}
          </>
        }
      >
        <Box flex={1} alignItems="center" justifyContent="center" gap="m">
          <IconCircle name={icon} product="CreditCard" />
          <DialogTitle variant="title-xl-bold-corvel">{title}</DialogTitle>
          <Text {...text} variant="title-m-regular" color="contentSecondary" textAlign="center">
            {subtitle}
          </Text>
        </Box>
      </ScrollLayout>
    </Box>
  );
}
