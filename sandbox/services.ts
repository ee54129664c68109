import type { Service } from './framework/service.ts';
import { analytics } from './services/analytics/analytics.ts';
import { authentication } from './services/authentication/authentication.ts';
import { banking } from './services/banking/banking.ts';
import { bankLinking } from './services/bankLinking/bankLinking.ts';
import { cardPages } from './services/cardPages/cardPages.ts';
import { cardSwitcher } from './services/cardSwitcher/cardSwitcher.ts';
import { cardVault } from './services/cardVault/cardVault.ts';
import { cashAdvance } from './services/cashAdvance/cashAdvance.ts';
import { cardIssuerChat } from './services/chat/cardIssuer.ts';
import { interactions } from './services/chat/interactions.ts';
import { participants } from './services/chat/participants.ts';
import { comms } from './services/comms/comms.ts';
import { constants } from './services/constants/constants.ts';
import { content } from './services/content/content.ts';
import { creditCard } from './services/creditCard/creditCard.ts';
import { creditInsights } from './services/creditInsights/creditInsights.ts';
import { scoreApplications } from './services/creditInsights/scoreApplications.ts';
import { advancing } from './services/crewline/advancing.ts';
import { crewline } from './services/crewline/crewline.ts';
import { crypto } from './services/crypto/crypto.ts';
import { customerService } from './services/customerService/customerService.ts';
import { deals } from './services/deals/deals.ts';
import { deviceWallet } from './services/deviceWallet/deviceWallet.ts';
import { financialDevices } from './services/financialDevices/financialDevices.ts';
import { flags } from './services/flags/flags.ts';
import { identity, passcodeIdentity } from './services/identity/identity.ts';
import { identityCheck } from './services/identityCheck/identityCheck.ts';
import { invest } from './services/invest/invest.ts';
import { marketData } from './services/marketData/marketData.ts';
import { messaging } from './services/messaging/messaging.ts';
import { milestones } from './services/milestones/milestones.ts';
import { monitoring } from './services/monitoring/monitoring.ts';
import { offers } from './services/offers/offers.ts';
import { onboarding } from './services/onboarding/onboarding.ts';
import { walletReferrals } from './services/onboarding/walletReferrals.ts';
import { papers } from './services/papers/papers.ts';
import { payLater } from './services/payLater/payLater.ts';
import { payrollSwitching } from './services/payrollSwitching/payrollSwitching.ts';
import { phoneNetwork } from './services/phoneNetwork/phoneNetwork.ts';
import { places } from './services/places/places.ts';
import { points } from './services/points/points.ts';
import { posLoan } from './services/posLoan/posLoan.ts';
import { profile } from './services/profile/profile.ts';
import { referrals } from './services/referrals/referrals.ts';
import { risk } from './services/risk/risk.ts';
import { generalStatus, haldenStatus } from './services/status/status.ts';
import { terms } from './services/terms/terms.ts';
import { testData } from './services/testData/testData.ts';
import { userFeatures } from './services/userFeatures/userFeatures.ts';
import { payments } from './services/wallet/payments.ts';
import { wallet } from './services/wallet/walletCards.ts';
import { websites } from './services/websites/websites.ts';
import { wireless } from './services/wireless/wireless.ts';

/** Every back-end service, one line each. */
export const services: Service[] = [
  advancing,
  analytics,
  authentication,
  banking,
  bankLinking,
  cardIssuerChat,
  cardPages,
  cardSwitcher,
  cardVault,
  cashAdvance,
  comms,
  constants,
  content,
  creditCard,
  creditInsights,
  crewline,
  crypto,
  customerService,
  deals,
  deviceWallet,
  financialDevices,
  flags,
  generalStatus,
  haldenStatus,
  identity,
  identityCheck,
  interactions,
  invest,
  marketData,
  messaging,
  milestones,
  monitoring,
  passcodeIdentity,
  offers,
  onboarding,
  papers,
  participants,
  payLater,
  payments,
  payrollSwitching,
  phoneNetwork,
  places,
  points,
  posLoan,
  profile,
  referrals,
  risk,
  scoreApplications,
  terms,
  testData,
  userFeatures,
  wallet,
  walletReferrals,
  websites,
  wireless,
];
