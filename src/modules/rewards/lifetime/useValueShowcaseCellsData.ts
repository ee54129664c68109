import {
  getSharedConstantsSelect,
  useGetConstantsQuery,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  selectVisibleActivationChecklist,
  useGetBankingActivationChecklistQuery,
} from '@/domain/activationChecklist/bankingChecklistApi';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import {
  selectDefaultSavePocket,
  selectPayAutosavePocket,
} from '@/domain/banking/pockets/pocketSelectors';
import { showActivationChecklistTask } from '@/domain/bankingUser/bankingFeatureSelectors';
import {
  selectBankingUserIsDirectDepositUser,
  selectIsBankingCompleteUser,
} from '@/domain/bankingUser/bankingUserSelectors';
import { useGetBankingUsersUserIdQuery } from '@/domain/bankingUser/bankingUsersApi';
import { POINTS_CONVERSION } from '@/domain/points/pointsValue';
import { useIsReferralActive } from '@/domain/referAFriend/referralProgram';
import { useReferralCampaign } from '@/domain/referAFriend/useReferralCampaign';
import { useGetRewardsOffersV2Query } from '@/domain/rewards/rewardsOffersApi';
import {
  getTopOffer,
  selectGrovaneLockedKardAndVantuTapOffers,
} from '@/domain/rewards/showcaseOffers';

export type ValueShowcaseCellsData = ReturnType<typeof useValueShowcaseCellsData>;

/** What each kind of reward has in store for this customer. */
export function useValueShowcaseCellsData() {
  const userId = useAppSelector(selectUserId);
  const bonusesCellData = useBonusesCellData(userId);
  const debitRewardsCellData = useDebitRewardsCellData(userId);
  const interestCellData = useInterestCellData(userId);
  const roundupsCellData = {
    isRoundupsEnabled: Boolean(
      useAppSelector(selectDefaultSavePocket(userId))?.card_auto_save_enabled,
    ),
  };
  const isLoading = [bonusesCellData, debitRewardsCellData, interestCellData].some(
    (data) => data.isLoading,
  );
  return { bonusesCellData, debitRewardsCellData, interestCellData, roundupsCellData, isLoading };
}

/** How the load event of the page tells of them. */
export const toLoadEventProps = (data: ValueShowcaseCellsData) => ({
  BonusesAppears: bonusesAppears(data.bonusesCellData),
  DebitRewardsAppears: data.debitRewardsCellData.topOffer !== undefined,
  InterestAppears: interestAppears(data.interestCellData),
  CashbackAppears: 'RedeemPoints',
  RoundupsAppears: data.roundupsCellData.isRoundupsEnabled ? 'RoundupsEnabled' : 'RoundupsDisabled',
});

function bonusesAppears(data: ValueShowcaseCellsData['bonusesCellData']) {
  if (data.hasActivationChecklistAvailable) return 'ActivationChecklist';
  return data.isReferralActive ? 'NoActivationChecklist' : 'MaxedOutRAF';
}

function interestAppears(data: ValueShowcaseCellsData['interestCellData']) {
  if (data.isPlusUser) return 'Plus';
  return data.hasPayAutosavePocket ? 'NotPlusWithPayAutosave' : 'NotPlus';
}

/** The cells ask again for what couldn't be read, each time they appear: waiting for that would take them away. */
const isFirstLoad = ({ isLoading, error }: { isLoading: boolean; error?: unknown }) =>
  isLoading && error === undefined;

function useBonusesCellData(userId: string) {
  const isOffered = useAppSelector(showActivationChecklistTask);
  const { isLoading } = useGetBankingActivationChecklistQuery({ userId }, { skip: !isOffered });
  const checklist = useAppSelector(selectVisibleActivationChecklist);
  const isReferralActive = useIsReferralActive();
  const { campaign } = useReferralCampaign();
  const limit = campaign?.campaign_content.max_points;
  return {
    checklistBonus: checklist?.bonus_amount,
    hasActivationChecklistAvailable:
      isOffered && checklist !== undefined && checklist.completed_tasks !== checklist.total_tasks,
    isReferralActive,
    /** Dollars. */
    referralsRewardLimit: limit && limit / POINTS_CONVERSION.points,
    isLoading,
  };
}

function useDebitRewardsCellData(userId: string) {
  const offers = useGetRewardsOffersV2Query({ userId }, { skip: !userId });
  const user = useGetBankingUsersUserIdQuery({ userId }, { skip: !userId });
  const isComplete = useAppSelector(selectIsBankingCompleteUser);
  const topOffer = getTopOffer(useAppSelector(selectGrovaneLockedKardAndVantuTapOffers));
  return {
    /** In percent. */
    topOffer: isComplete ? topOffer : undefined,
    isLoading: isFirstLoad(offers) || isFirstLoad(user),
  };
}

function useInterestCellData(userId: string) {
  const constants = useGetConstantsQuery();
  const pockets = useGetBankingPocketsQuery({ userId }, { skip: !userId });
  const isPlusUser = useAppSelector(selectBankingUserIsDirectDepositUser);
  const paycheckPocket = useAppSelector(selectPayAutosavePocket(userId));
  const hasPayAutosavePocket = Boolean(paycheckPocket?.pay_autosave_settings?.enabled);
  const info = useAppSelector(getSharedConstantsSelect).data?.banking?.apy_info;
  const basicRate = hasPayAutosavePocket
    ? info?.pay_autosave?.basic?.apy
    : info?.savings?.basic?.dd_to_non_dd_apy_ratio;
  return {
    /** A rate in percent; without Plus and savings from paychecks, how many times as much Plus earns. */
    apy: Number((isPlusUser ? info?.savings?.plus?.apy : basicRate) ?? 0),
    hasPayAutosavePocket,
    isPlusUser,
    isLoading: isFirstLoad(constants) || isFirstLoad(pockets),
  };
}
