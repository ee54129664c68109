import { addStrings } from '@/core/strings/stringTable';

addStrings({
  tamloBankingApplicationDeniedTitle: 'We can’t open a checking account for you right now',
  tamloVantuCashApplicationDeniedSubtitle:
    'Your wallet keeps working as before, with all its cards.',
  tamloBankingApplicationDeniedSubtitle1: 'The bank will email you why. The',
  tamloBankingApplicationDeniedSubtitle2: 'says what you can do next.',
  tamloDealCommonDisclaimer: 'Tamlo is a financial technology company, not a bank.',
});
