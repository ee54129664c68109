/*
 * Adds the texts of the settings page to the shared table on import, for the rows, the benefits
 * header and the offer task.
 */
import { addStrings } from '@/core/strings/stringTable';

// `${cashBack}` is a placeholder in ordinary quotes; SwitchPaymentsToCardTask passes its value
// under that name, so the two must match.
addStrings({
  creditCardSettingsAutopayOnTitle: 'Autopay is on',
  creditCardSettingsAutopayOffTitle: 'Autopay is off',
  creditCardSettingsAutopayDisabledTitle: 'Not available for your account right now',
  creditCardSettingsGRVPlusAccountTile: 'Link Grovane Plus',
  creditCardSettingsGRVPlusLinked: 'Linked',
  creditCardSettingsSwitchPaymentsToCardTaskHeader: 'Use this card for your subscriptions',
  creditCardSettingsSwitchPaymentsToCardTaskSubHeader: 'Earn ${cashBack} cash back on each one',
  creditCardSettingsViewBenefitsTitle: 'See your benefits',
  creditCardSettingsLoadFailed: 'We couldn’t load your settings',

  creditCardTitle: 'Tamlo credit card',
  creditCardTitleDual1: 'tamlo',
  creditCardTitleDual2: 'credit card',
});
