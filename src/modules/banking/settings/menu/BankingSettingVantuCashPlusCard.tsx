/*
 * Renders a settings card about the upper tier, or nothing at all. Five facts about the customer
 * go to userCantViewVantuCashPlusCard, and its verdict, together with whether tier membership is
 * known, decides if the card appears. Membership then picks the wording, and the monthly figures
 * that come with it feed PlusTracker beneath when there is a goal.
 */
import { useNavigation } from '@react-navigation/native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { toDateInLocalTimezone } from '@/core/dates/readDate';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFeatureUserCanViewDirectDepositCta } from '@/domain/bankingUser/bankingFeatureSelectors';
import { selectIsBankingLiteUser } from '@/domain/bankingUser/bankingUserSelectors';
import { useIsPlusUser } from '@/domain/bankingUser/useIsPlusUser';
import { useIsRestrictedUser } from '@/domain/bankingUser/useIsRestrictedUser';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import type { BankingSettingsNavigation } from '../routes';
import { PlusTracker } from './PlusTracker';
import { userCantViewVantuCashPlusCard } from './plusCardRules';
import '../strings';

/** Tells about the account's upper tier, and how near the customer is to having it. */
export function BankingSettingVantuCashPlusCard() {
  const navigation = useNavigation<BankingSettingsNavigation>();
  const { isPlusUser, data } = useIsPlusUser({});
  // The hooks run while this argument is being built, so the whole call has to stay above the
  // early return; React needs the same hooks in the same order on every render.
  const isHidden = userCantViewVantuCashPlusCard({
    isBankingUser: useAppSelector(selectIsBankingActiveUser),
    isLiteUser: useAppSelector(selectIsBankingLiteUser),
    isUserRestricted: useIsRestrictedUser().isRestrictedUser,
    isPointsAvailable: useCanUserViewPoints(),
    userCanViewDirectDepositCta: useAppSelector(selectFeatureUserCanViewDirectDepositCta),
  });
  // An undefined isPlusUser is neither yes nor no. Without this check it would count as false
  // below, and a holder could briefly be shown the offer text.
  if (isHidden || isPlusUser === undefined) return null;

  // Data may be absent even when membership is known, hence the empty object. The goal gets no
  // default, because its absence is what leaves out the tracker.
  const {
    evaluation_month,
    current_month_amount = 0,
    current_month_paycheck_amount_goal: goal,
    first_granted_date,
  } = data ?? {};
  // The cell's bottom border and the tracker hang on the same test, so the line is drawn only with
  // something under it. A goal of 0 still counts as a goal. The grant date is read in the local
  // time zone because isPlusRenewal formats it in local time; a shift of some hours could move the
  // first of a month into the month before.
  return (
    <Card marginTop="s" testID="banking-settings-plus">
      <SmallCell
        LeftmostColumn={
          <VANTUIcon
            name="GenericRewardsBadge"
            size="sxl"
            product="Cash"
            testID="banking-settings-plus-icon"
          />
        }
        leftColumnPrimaryLabel={templateTs1('vantuCashSinglePlus')}
        leftColumnSecondaryLabel={templateTs1(
          isPlusUser ? 'bankingSettingsPlusHeldText' : 'bankingSettingsPlusOfferText',
        )}
        multilineSecondaryLabel
        onPress={() => navigation.navigate('RedIdir', { showDisclosures: true })}
        borderBottom={goal !== undefined}
        analytics={['BankingSettingsPlusCard']}
        testID="banking-settings-plus-cell"
      />
      {goal === undefined ? null : (
        <PlusTracker
          evaluationMonth={evaluation_month}
          montlyProgress={current_month_amount}
          monthlyGoal={goal}
          firstGrantedDate={
            first_granted_date ? toDateInLocalTimezone(first_granted_date) : undefined
          }
        />
      )}
    </Card>
  );
}
