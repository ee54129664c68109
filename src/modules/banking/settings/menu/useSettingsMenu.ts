/*
 * Builds the list of banking settings for the current customer. Three hooks each make one section
 * from store selectors, feature flags and availability checks, and mark the items that depend on
 * them with isVisible. useSettingsMenu then drops the hidden items and any section left empty.
 * Pressing an item navigates to its screen, except the invitation, which uses an opener made from
 * the campaign.
 */
import { useNavigation } from '@react-navigation/native';
import type { ProfileMenuItem } from '@/components/ProfileMenu';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { selectDefaultSavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectOverdraftStatus } from '@/domain/banking/pockets/pocketSettingsSelectors';
import {
  selectIsOverdraftFeatureAvailable,
  userCanCardRoundup,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import { selectUserIsOverdraftEligible } from '@/domain/bankingUser/bankingUserSelectors';
import { selectUserCampaignsCarouselTasks, useUserCampaigns } from '@/domain/points/pointsApi';
import { useReferAFriendAvailability } from '@/domain/points/useReferAFriendAvailability';
import { useIsReferralActive } from '@/domain/referAFriend/referralProgram';
import { toReferralPage } from '@/domain/referAFriend/useReferralCampaign';
import { useIsCashAdvanceOffered } from '../advance/useIsCashAdvanceOffered';
import { useCreditLine } from '../creditLine/useCreditLine';
import type { BankingSettingsNavigation } from '../routes';
import '../strings';
import '@/components/accountNumbers/strings';

/**
 * Leaving isVisible out means the item is shown; only items with a condition need to set it.
 */
type Item = ProfileMenuItem & { isVisible?: boolean };
type Section = { key: string; title: string; items: Item[] };

/** What there is to set, in sections; one without anything for this customer isn't there. */
export function useSettingsMenu(): Section[] {
  // The order here is the order on screen. All three are hooks, so a section can't be skipped by
  // not calling it; it has to come back empty and be filtered out.
  const sections = [useAccountItems(), useProtectionItems(), useSavingItems()];
  // The default applies to undefined alone, so false hides an item. Account numbers and savings
  // backup carry no condition, which keeps the first two sections in place for everyone; the last
  // one can vanish.
  return sections
    .map((section) => ({
      ...section,
      items: section.items.filter(({ isVisible = true }) => isVisible),
    }))
    .filter(({ items }) => items.length > 0);
}

function useAccountItems(): Section {
  const navigation = useNavigation<BankingSettingsNavigation>();
  // Only direct deposit depends on these flags.
  const { flags } = useBankingFeaturesAvailability();
  return {
    key: 'account',
    title: templateTs1('bankingSettingsAccountTitle'),
    items: [
      {
        key: 'account-numbers',
        header: templateTs1('navigationProfileAccountNumbersTitle'),
        subheader: templateTs1('bankingSettingsAccountNumbersText'),
        icon: 'GenericAccountNumbers',
        onPress: () => navigation.navigate('AccountNumbers'),
        analytics: ['BankingSettingsAccountNumbers'],
      },
      {
        key: 'direct-deposit',
        header: templateTs1('directDepositTitle'),
        subheader: templateTs1('bankingSettingsDirectDepositText'),
        icon: 'CashControlDirectDeposit',
        onPress: () => navigation.navigate('DirectDeposit'),
        analytics: ['BankingSettingsDirectDeposit'],
        isVisible: isBankingFeatureAvailable(flags.DIRECT_DEPOSIT),
      },
    ],
  };
}

function useProtectionItems(): Section {
  const navigation = useNavigation<BankingSettingsNavigation>();
  const userId = useAppSelector(selectUserId);
  const isAdvanceOffered = useIsCashAdvanceOffered();
  const isOverdraftAvailable = useAppSelector(selectIsOverdraftFeatureAvailable);
  const isOverdraftEligible = useAppSelector(selectUserIsOverdraftEligible);
  // The overdraft status and the credit line are read by hooks inside this literal. Items are
  // therefore built on every render and hidden through isVisible, as wrapping one in a condition
  // would change the order of hooks.
  return {
    key: 'protection',
    title: templateTs1('bankingSettingsProtectionTitle'),
    items: [
      {
        key: 'savings-backup',
        header: templateTs1('savingsBackupOverdraftSettingsScreenTitle'),
        subheader: templateTs1('bankingSettingsProtectionText'),
        icon: 'CashControlTransfer',
        // The offer is looked up at render and picks the screen: the settings with the advance
        // cell for those who are offered it, the plainer page for the others.
        onPress: () =>
          navigation.navigate(
            isAdvanceOffered ? 'SavingsBackupOverdraftSettings' : 'SavingsBackUpOverdraft',
          ),
        analytics: ['BankingSettingsSavingsBackup'],
      },
      {
        key: 'overdraft',
        header: templateTs1('navigationProfileOverdraftProtectionTitle'),
        subheader: useAppSelector(selectOverdraftStatus(userId)),
        icon: 'CardOverdraft',
        // Both tests must pass, the feature's availability and the customer's own eligibility.
        // Someone who isn't eligible still meets the overdraft cell on the savings backup pages,
        // where it leads to the tier.
        onPress: () => navigation.navigate('OverdraftProtection'),
        analytics: ['BankingSettingsOverdraftProtection'],
        isVisible: isOverdraftAvailable && isOverdraftEligible,
      },
      {
        key: 'credit-line',
        header: templateTs1('creditLineBalanceTitle'),
        icon: 'GenericMoney',
        onPress: () => navigation.navigate('CreditLineBalance'),
        analytics: ['BankingSettingsCreditLine'],
        isVisible: useCreditLine() !== undefined,
      },
    ],
  };
}

function useSavingItems(): Section {
  const navigation = useNavigation<BankingSettingsNavigation>();
  const userId = useAppSelector(selectUserId);
  // Undefined when no such pocket is in the store. The subheader would then read as off, but the
  // item is hidden in that case, so the wrong word isn't seen.
  const savings = useAppSelector(selectDefaultSavePocket(userId));
  const canRoundUp = useAppSelector(userCanCardRoundup);
  // Compared with true below, so a flag without a value yet hides the item just as false does.
  const hasRoundUpSettings = useBooleanFlag('user-can-view-roundups-settings-v2');
  return {
    key: 'more',
    title: templateTs1('bankingSettingsMoreTitle'),
    items: [
      {
        key: 'round-ups',
        header: templateTs1('roundupsSettingsScreenTitle'),
        subheader: templateTs1(
          savings?.card_auto_save_enabled ? 'bankingSettingsOn' : 'bankingSettingsOff',
        ),
        icon: 'MoneyMovementRoundUp',
        onPress: () => navigation.navigate('Roundups'),
        analytics: ['BankingSettingsRoundUps'],
        isVisible: canRoundUp && hasRoundUpSettings === true && savings !== undefined,
      },
      ...useInvitation(),
    ],
  };
}

/** Friends are invited for a campaign, which says what the invitation is called and where it is made. */
function useInvitation(): Item[] {
  // Every hook comes before the return further down, which is why the campaign's opener is made
  // even when there may be no campaign.
  const { isRAFEnabled } = useReferAFriendAvailability();
  const isActive = useIsReferralActive();
  // Skipped when referrals are disabled. The return value isn't used; the campaign is read from
  // the store on the next line.
  useUserCampaigns({ skip: !isRAFEnabled });
  // Only the first task counts. A missing list and an empty one both give undefined, and so no
  // invitation.
  const campaign = useAppSelector(selectUserCampaignsCarouselTasks)?.[0];
  // May get an undefined campaign, and may give nothing to open; the check below covers both.
  const open = useOpener()(toReferralPage(campaign));
  // An empty array spreads into no items at all, so the caller needs no condition of its own.
  if (!isRAFEnabled || !isActive || !campaign || !open) return [];
  return [
    {
      key: 'refer-a-friend',
      header: campaign.header,
      subheader: campaign.subheader,
      icon: 'AccountPlus',
      onPress: open,
      analytics: ['BankingSettingsReferAFriend', { campaignId: campaign.linked_id }],
    },
  ];
}
