/*
 * Supplies one function per reason for which an item stays closed; useCashControlNavigation
 * decides which of them to call. Each builds its texts from templates, most of them with the
 * item's feature name, and passes a dialog with an analytics entry on its primary button to
 * showDialog. Just one of the buttons leads on to another screen.
 */
import { useNavigation } from '@react-navigation/native';
import { type SpeedBump, useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import {
  getFeatureNameByCashControlId,
  getFeatureOfflineHeaderDialog,
  getFeatureOfflinePrimaryBodyDialog,
} from '../rules/outageTexts';
import '@/domain/crewline/strings';

/** Dialogs that tell why an item doesn't open. */
export function useCashControlFeatureAvailabilityDialog() {
  const { showDialog } = useSpeedBumpDialog();
  const { navigate } = useNavigation();
  // The icon stands before the spread, so it is a default that a speedBump with its own icon
  // overrides.
  const show = (speedBump: SpeedBump) => showDialog({ icon: 'CardLostStolen', ...speedBump });

  return {
    showUserAgeRestrictionDialog(id: CashControlItemId) {
      const productName = getFeatureNameByCashControlId(id);
      show({
        header: templateTs1('featureUserAgeRestrictionDialogHeader', { productName }),
        primaryButton: {
          text: templateTs1('close'),
          analytics: ['FeatureUserAgeRestrictionDialog', { label: productName }],
        },
      });
    },

    showFeatureOfflineDialog(id: CashControlItemId) {
      const header = getFeatureOfflineHeaderDialog(id);
      const primaryBody = getFeatureOfflinePrimaryBodyDialog(id);
      // An item without a header or body text gets no dialog, so pressing it while blocked shows
      // nothing. Add both texts in outageTexts for an item that should explain itself.
      if (!header || !primaryBody) return;
      show({
        header,
        primaryBody,
        primaryButton: {
          text: templateTs1('featureOfflineDialogButton'),
          analytics: ['FeatureDownStateDialog', { label: getFeatureNameByCashControlId(id) }],
        },
      });
    },

    // Calls showDialog directly, since it brings its own icon, and takes no id because it concerns
    // a single item.
    showFennixEligibilityAlert() {
      showDialog({
        icon: 'CashControlFennix',
        header: templateTs1('fennixUnavailableHeader'),
        primaryBody: templateTs1('fennixUnavailableText'),
        primaryButton: { text: templateTs1('ok'), analytics: ['FennixEligibilityAlert'] },
      });
    },

    showUserPhoneNumberMissingDialog(id: CashControlItemId) {
      const productName = getFeatureNameByCashControlId(id);
      show({
        header: templateTs1('featureUserPhoneNumberMissingDialogHeader', { productName }),
        primaryBody: templateTs1('featureUserPhoneNumberMissingDialogPrimaryBody', { productName }),
        primaryButton: {
          text: templateTs1('featureUserPhoneNumberMissingDialogButton'),
          analytics: ['FeatureUserPhoneNumberMissingDialog', { label: productName }],
          // Navigates only when the button is pressed; the item itself isn't opened afterwards, so
          // the customer has to press it again.
          onPress: () => navigate('Profile', { screen: 'ProfileDetails' }),
        },
      });
    },
  };
}
