/*
 * Builds the rows of the settings page from the account's features, the check whether autopay is
 * possible, and an optional opener for the payment switcher. The result keeps the remaining fields
 * of the account hook but replaces currentData and isFetching, so it can be handed to Loaded like
 * a single query.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { IconName } from 'vantu-ui/icons/icons';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardUserFeatures } from '@/domain/creditCard/useCreditCardAccount';
import { useCanHaveAutopay } from '../autopay/useCanHaveAutopay';
import type { CreditCardSettingsRoutes } from './routes';
import './strings';

export type SettingsRow = {
  key: string;
  text: string;
  secondaryText?: string;
  icon: IconName;
  /**
   * Left out means enabled.
   */
  disabled?: boolean;
  onPress: () => void;
};

/** What can be set for the card; `openSwitcher` is there once its offer is a row. */
export function useSettingsRows(openSwitcher?: () => void) {
  const { navigate } = useNavigation<NavigationProp<CreditCardSettingsRoutes>>();
  const { userFeatures, autopayEnabled, hasLinkedGrovaneAccount, ...account } =
    useCreditCardUserFeatures();
  const { canHaveAutopay, isLoading: isEligibilityLoading } = useCanHaveAutopay();

  // An entry is false or undefined when its feature is off or not known yet, and is filtered out
  // below while the others keep their order. With can_set_up_autopay alone and no opener, one row
  // remains. If canHaveAutopay is then false, that row stays but is disabled and says why.
  const rows: (SettingsRow | false | undefined)[] = [
    userFeatures?.can_set_up_autopay && {
      key: 'autopay',
      text: autopayEnabled
        ? templateTs1('creditCardSettingsAutopayOnTitle')
        : templateTs1('creditCardSettingsAutopayOffTitle'),
      secondaryText: canHaveAutopay
        ? undefined
        : templateTs1('creditCardSettingsAutopayDisabledTitle'),
      icon: 'CashControlRecurring',
      disabled: !canHaveAutopay,
      // Set even for a disabled row; the settings screen is what withholds it.
      onPress: () => navigate('CreditCardAutopaySettings'),
    },
    userFeatures?.can_link_grv_plus && {
      key: 'grv-plus',
      text: templateTs1('creditCardSettingsGRVPlusAccountTile'),
      secondaryText: hasLinkedGrovaneAccount
        ? templateTs1('creditCardSettingsGRVPlusLinked')
        : undefined,
      icon: 'AccountLinkedAccounts',
      onPress: () => navigate('CreditCardLinkGRVPlus'),
    },
    openSwitcher && {
      key: 'switch-payments-to-card',
      text: templateTs1('creditCardSettingsSwitchPaymentsToCardTaskHeader'),
      icon: 'AccountStatements',
      onPress: openSwitcher,
    },
  ];
  // The spread comes first so that the fields after it win. Holding the rows back until
  // eligibility is known keeps autopay from briefly showing as unavailable. An account without any
  // of these features gives an empty list, which counts as loaded, unlike undefined.
  return {
    ...account,
    currentData:
      account.currentData && !isEligibilityLoading
        ? rows.filter((row): row is SettingsRow => Boolean(row))
        : undefined,
    isFetching: account.isFetching || isEligibilityLoading,
  };
}
