import { parseToLocalDate } from '@/core/dates/readDate';
import { useJsonFlag } from '@/core/flags/jsonFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectFeatureUserCanRefer } from '@/domain/bankingUser/bankingFeatureSelectors';
import { useBankingFeaturesQuery } from '@/domain/bankingUser/useBankingFeaturesQuery';
import { isWeb } from '@/platform/os';

export const useReferralFlag = () => useJsonFlag('referral-program-2023-v1');

type ReferralProgramFlag = Partial<ReturnType<typeof useReferralFlag>>;

export const isReferralCampaignActive = (flag?: ReferralProgramFlag) => flag?.status === 'Active';

/** The first and the last day on which an invitation counts, where they are set. */
export const referralStartDate = (flag?: ReferralProgramFlag) =>
  flag?.start_date ? parseToLocalDate(flag.start_date) : undefined;
export const referralEndDate = (flag?: ReferralProgramFlag) =>
  flag?.end_date ? parseToLocalDate(flag.end_date) : undefined;

/** Whether the customer can invite friends just now. It isn't said before it is known. */
export function useIsReferralActive(): boolean {
  const { isLoading } = useBankingFeaturesQuery();
  const isRunning = isReferralCampaignActive(useReferralFlag());
  const canRefer = useAppSelector(selectFeatureUserCanRefer);
  return !isLoading && isRunning && canRefer && !isWeb();
}
