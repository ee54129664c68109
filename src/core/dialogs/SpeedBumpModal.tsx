/*
 * Renders a question with one to three buttons on the kit's confirm dialog, with defaults for
 * icon, product and analytics. `getLastPress` supplies the answer to a close request where the
 * caller gave none, picking the handler of the last button shown. It holds no state: visibility,
 * loading and disabling come from the caller, and a press does no more here than run the caller's
 * handler.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { IconName } from 'vantu-ui/icons/icons';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';

export interface SpeedBumpModalProps {
  isVisible: boolean;
  header?: string;
  subheader?: string;
  icon?: IconName;
  /**
   * Wins over `icon`, including the default one.
   */
  noIcon?: boolean;
  product?: ProductName;
  /**
   * Gets `-modal` appended: `question` makes the primary button `question-modal-primary-button`.
   */
  testID: string;
  /** The buttons' labels. The second and the third button show only with one. */
  primaryButton?: string;
  secondaryButton?: string;
  tertiaryButton?: string;
  onPrimaryPress?: () => void;
  onSecondaryPress?: () => void;
  onTertiaryPress?: () => void;
  /**
   * Affects the primary button; the other two aren't held back by it.
   */
  isLoading?: boolean;
  primaryButtonDisabled?: boolean;
  secondaryButtonDisabled?: boolean;
  primaryButtonAnalytics?: AnalyticsPair;
  secondaryButtonAnalytics?: AnalyticsPair;
  tertiaryButtonAnalytics?: AnalyticsPair;
  /** Shows a close cross and is run by it. */
  onClosePress?: () => void;
  closeButtonAnalytics?: AnalyticsPair;
  /** What the back button and Escape do where the last button changes something. */
  onRequestClose?: () => void;
}

/** Stops the customer before or after something that matters, with up to three ways on. */
export function SpeedBumpModal(props: SpeedBumpModalProps) {
  const {
    icon = 'GenericWarningCircle',
    noIcon,
    product = 'Brand',
    primaryButtonAnalytics = ['SpeedBumpModalPrimaryButton'],
    secondaryButtonAnalytics = ['SpeedBumpModalSecondaryButton'],
    tertiaryButtonAnalytics = ['SpeedBumpModalTertiaryButton'],
    closeButtonAnalytics = ['SpeedBumpModalCloseButton'],
    isVisible,
    header,
    subheader,
    onClosePress,
    onRequestClose,
    onPrimaryPress,
    isLoading,
    primaryButtonDisabled,
    primaryButton,
    secondaryButton,
    onSecondaryPress,
    secondaryButtonDisabled,
    tertiaryButton,
    onTertiaryPress,
  } = props;
  const testID = `${props.testID}-modal`;
  const color = getProductButtonColor(product);
  // A close request goes to `onRequestClose`, then `onClosePress`, then the last button. A cross
  // therefore takes precedence over the buttons.
  return (
    <ConfirmDialog
      visible={isVisible}
      title={header}
      body={subheader}
      icon={noIcon ? undefined : icon}
      product={product}
      onCloseButton={onClosePress}
      onRequestClose={onRequestClose ?? onClosePress ?? getLastPress(props)}
      closeButtonAnalytics={closeButtonAnalytics}
      showGapBetweenButtons={false}
      testID={testID}
      buttons={
        <>
          <Button
            color={color}
            onPress={onPrimaryPress}
            loading={isLoading}
            disabled={primaryButtonDisabled}
            analytics={primaryButtonAnalytics}
            testID={`${testID}-primary-button`}
          >
            {primaryButton}
          </Button>
          {secondaryButton ? (
            <Button
              variant="tertiary"
              color={color}
              onPress={onSecondaryPress}
              disabled={secondaryButtonDisabled}
              analytics={secondaryButtonAnalytics}
              testID={`${testID}-secondary-button`}
            >
              {secondaryButton}
            </Button>
          ) : null}
          {tertiaryButton ? (
            <Button
              variant="tertiary"
              color={color}
              onPress={onTertiaryPress}
              analytics={tertiaryButtonAnalytics}
              testID={`${testID}-tertiary-button`}
            >
              {tertiaryButton}
            </Button>
          ) : null}
        </>
      }
    />
  );
}

/** As a rule the last button leaves things as they are. */
function getLastPress(props: SpeedBumpModalProps) {
  // The label decides, as it does for rendering. A third button without a handler yields undefined
  // instead of falling back to the second.
  if (props.tertiaryButton) return props.onTertiaryPress;
  // While the second button is disabled the request does nothing; falling through to the primary
  // one could run the very step the customer is asked about.
  if (props.secondaryButton)
    return props.secondaryButtonDisabled ? undefined : props.onSecondaryPress;
  // A lone primary button is passed over while it is loading or disabled, so that a close request
  // can't run an action that a press couldn't.
  return props.isLoading || props.primaryButtonDisabled ? undefined : props.onPrimaryPress;
}
