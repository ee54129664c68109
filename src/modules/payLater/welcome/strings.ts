import { addStrings } from '@/core/strings/stringTable';

addStrings({
  payLaterWelcomeFTUXHeader: 'Welcome, ${name}',
  payLaterWelcomeFTUXHeaderWithoutName: 'Welcome',
  payLaterWelcomeFTUXtitle: 'Your purchase is all set',
  payLaterWelcomeFTUXsubtitle: 'Everything about paying it back is right here.',
  payLaterWelcomeFTUXCard1Title: 'See what’s due, and when',
  payLaterWelcomeFTUXCard2Title: 'Pay early, or turn on autopay',
  payLaterWelcomeFTUXCard3Title: 'Find your terms any time',
  payLaterWelcomeFTUXButtonText: 'Let’s go',
});
