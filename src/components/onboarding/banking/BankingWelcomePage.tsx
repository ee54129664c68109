/*
 * Shows the page before the first question: a picture, a short list of reasons and one button. It
 * keeps no state; the caller decides what the button does and when it shows loading. The reasons
 * come from a constant table that is turned into list items at each render.
 */
import type { IconName } from 'vantu-ui/icons/icons';
import { FrontDoorSimpleInterstitial } from 'vantu-ui/templates/interstitials/FrontDoorSimpleInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  analyticsKey: string;
  isLoading?: boolean;
  onContinue: () => unknown;
  testID: string;
}

/**
 * `key` is the stem of two string names: 'onboardBankingWelcomeCashBack' gives that name with
 * 'PrimaryLabel' for the title and with 'SecondaryLabel' for the subtitle. `suffix` completes the
 * test id, so a page with the id 'welcome' has an item 'welcome-cash-back'.
 */
type Reason = { id: string; suffix: string; icon: IconName; key: string };

/**
 * The order here is the order of the list. A new reason needs both of its labels in the string
 * table; the names are put together at run time, so the type check doesn't notice a missing one.
 */
const REASONS: Reason[] = [
  {
    id: 'cashBack',
    suffix: 'cash-back',
    icon: 'GenericRewardsBadge',
    key: 'onboardBankingWelcomeCashBack',
  },
  {
    id: 'freeDeposits',
    suffix: 'free-deposits',
    icon: 'GenericMoney',
    key: 'onboardBankingWelcomeFreeDeposits',
  },
  {
    id: 'earlyPay',
    suffix: 'early-pay',
    icon: 'CashControlDirectDeposit',
    key: 'onboardBankingWelcomeEarlyPay',
  },
];

/** What speaks for the checking account, before the first question. */
export const BankingWelcomePage = ({ analyticsKey, isLoading, onContinue, testID }: Props) => (
  <FrontDoorSimpleInterstitial
    product="Cash"
    backgroundColor="backgroundPrimary"
    topImageSource={require('../../../../assets/images/crossSell/leafCard.webp')}
    topImageHeight={180}
    title={templateTs1('onboardBankingWelcomeTitle')}
    subtitle={templateTs1('onboardBankingWelcomeSubtitle')}
    bulletPlatterItems={REASONS.map(({ id, suffix, icon, key }) => ({
      id,
      testID: `${testID}-${suffix}`,
      icon: { name: icon, color: 'productCashPrimary' },
      title: templateTs1(`${key}PrimaryLabel`),
      subtitle: templateTs1(`${key}SecondaryLabel`),
    }))}
    bodyDisclaimer={templateTs1('onboardBankingWelcomeDisclaimer')}
    primaryButtonText={templateTs1('onboardBankingWelcomeButton')}
    primaryButtonAnalytics={[analyticsKey]}
    primaryButtonLoading={isLoading}
    onPrimaryButtonPress={onContinue}
    testID={testID}
  />
);
