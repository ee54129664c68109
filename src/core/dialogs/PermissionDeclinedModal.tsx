/*
 * Fills a `SpeedBumpModal` with the choice between opening the settings and cancelling; it neither
 * asks for the permission nor opens the settings itself.
 */
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SpeedBumpModal } from './SpeedBumpModal';
import './strings';

interface PermissionDeclinedModalProps {
  isVisible: boolean;
  product?: ProductName;
  header: string;
  subHeader: string;
  onOpenSettingsPress: () => void;
  /**
   * Also answers the back button, since cancel is the last button and no close handler is passed
   * on.
   */
  onCancelPress: () => void;
}

/** For a permission that only the system's settings can still give. */
export const PermissionDeclinedModal = (props: PermissionDeclinedModalProps) => (
  <SpeedBumpModal
    isVisible={props.isVisible}
    product={props.product}
    header={props.header}
    subheader={props.subHeader}
    primaryButton={templateTs1('openSettings')}
    onPrimaryPress={props.onOpenSettingsPress}
    secondaryButton={templateTs1('cancel')}
    onSecondaryPress={props.onCancelPress}
    testID="permission-declined"
  />
);
