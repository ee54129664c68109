import { addStrings } from '@/core/strings/stringTable';

/** What the headers say before the screens have loaded. */
addStrings({
  creditBuilderSettingsTitle: 'Settings',
  creditBuilderAutopayScreenTitle: 'Autopay',
  creditBuilderHistoryTitle: 'Your accounts',
});
