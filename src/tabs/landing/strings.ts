import { addStrings } from '@/core/strings/stringTable';

addStrings({
  tabBarLabelHome: 'Home',
  tabBarLabelDiscover: 'Discover',
  tabBarLabelWallet: 'Wallet',
  tabBarLabelProfile: 'Profile',
  /** Read out for a tab with a badge. */
  tabBarLabelWithNews: '${label}, something new',
  tabBarLabelCashControl: 'Move money',
});
