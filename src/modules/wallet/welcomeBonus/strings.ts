/*
 * Registers the bonus texts on import; the date placeholder is filled by
 * getPointsBonusExpirationText.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  welcomeBonusEndsToday: 'Ends today',
  welcomeBonusEndsTomorrow: 'Ends tomorrow',
  welcomeBonusEndsOn: 'Ends ${date}',
  tamloBankingServicesDisclaimer:
    'Tamlo is a financial technology company, not a bank. Partner banks, Members FDIC, provide checking accounts.',
  walletWelcomeBonusDetailsWalletOnlyFooterButton: 'Got it',
});
