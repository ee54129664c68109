import { addStrings } from '@/core/strings/stringTable';

addStrings({
  tabBarLabelHome: 'Home',
  tabBarLabelDiscover: 'Discover',
  tabBarLabelWallet: 'Wallet',
  tabBarLabelProfile: 'Profile',
  tabBarLabelCashControl: 'Move money',
});
