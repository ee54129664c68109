import { useRoute } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { useState } from 'react';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { Layout } from 'vantu-ui/templates/Layout';
import { together } from '@/core/api/reading';
import { useUpdateCommsSubscriptionPreferencesMutation } from '@/core/comms/commsCommandsApi';
import {
  selectIsUserSubscribedToBrazeGroup,
  selectIsUserSubscribedToGroup,
  useGetBrazeSubscriptionGroupStatusQuery,
  useGetCommsSubscriptionPreferencesQuery,
} from '@/core/comms/commsSubscriptionsApi';
import { subscribeToGroup, unsubscribeFromGroup } from '@/core/comms/pushGroups';
import { useSavedSwitch } from '@/core/hooks/useSavedSwitch';
import { Loaded } from '@/core/layout/Loaded';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { selectUserCanUseCommsPushSubscription } from '@/core/profile/profileFeatureSelectors';
import { useGetProfileFeatureFlagsQuery } from '@/core/profile/profileQueries';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export function NotificationsScreen() {
  useScreenFocusTimer(useRoute().name);
  return (
    <Layout testID="notifications">
      <Spacer vertical="m" />
      <OffersSection />
    </Layout>
  );
}

function OffersSection() {
  const { choice, isKeptByComms } = useOffersChoice();
  return (
    <Loaded
      query={choice}
      skeleton={<CardSectionSkeleton numberOfCells={1} testID="notifications-skeleton" />}
      failedTitle={templateTs1('profileNotificationsFailed')}
      failedTestID="notifications-failed"
    >
      {() => (
        <>
          <SectionTitle size="tiny" title={templateTs1('profileNotificationsTitle')} />
          <Card>{isKeptByComms ? <ToggleNotificationsCellV2 /> : <ToggleNotificationsCell />}</Card>
        </>
      )}
    </Loaded>
  );
}

/** For customers whose choice is a group of the marketing service. */
function ToggleNotificationsCell() {
  const userId = useAppSelector(selectUserId);
  const groupId = config.BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID;
  const isSubscribed = useAppSelector(selectIsUserSubscribedToBrazeGroup(groupId, userId));
  const save = (isOn: boolean) =>
    isOn ? subscribeToGroup(userId, groupId) : unsubscribeFromGroup(userId, groupId);
  return <OffersSwitchCell isSubscribed={isSubscribed} save={save} />;
}

const CHANNEL = 'PUSH';
const GROUP = 'PUSH_OFFER_UPDATES';

/** For customers whose choice the communications service keeps. */
function ToggleNotificationsCellV2() {
  const userId = useAppSelector(selectUserId);
  const isSubscribed = useAppSelector(selectIsUserSubscribedToGroup(userId, CHANNEL, GROUP));
  const [update] = useUpdateCommsSubscriptionPreferencesMutation();
  // Preferences that have no entry for it yet don't show the choice.
  const [accepted, setAccepted] = useState<boolean>();
  const save = async (isOn: boolean) => {
    const subscription_status = isOn ? 'SUBSCRIBED' : 'UNSUBSCRIBED';
    await update({
      user_id: userId,
      type: 'UPDATE_SUBSCRIPTION_GROUP',
      subscription_details: [
        {
          channel: CHANNEL,
          subscription_group_details: [{ group_name: GROUP, subscription_status }],
        },
      ],
    }).unwrap();
    setAccepted(isOn);
  };
  return <OffersSwitchCell isSubscribed={accepted ?? isSubscribed} save={save} />;
}

interface OffersSwitchCellProps {
  isSubscribed: boolean;
  save: (isOn: boolean) => Promise<unknown>;
}

/** Whether the customer wants to hear of offers and updates, wherever that is kept. */
function OffersSwitchCell({ isSubscribed, save }: OffersSwitchCellProps) {
  const { isOn, change } = useSavedSwitch(isSubscribed, save);
  return (
    <SwitchCell
      leftColumnPrimaryLabel={templateTs1('profileNotificationsMarketingHeader')}
      leftColumnSecondaryLabel={templateTs1('profileNotificationsMarketingSubheader')}
      value={isOn}
      onValueChange={(next) => void change(next)}
      analytics={['OffersAndUpdates']}
      testID="notifications-offers"
    />
  );
}

/** The choice may have been changed elsewhere. */
const afresh = { refetchOnMountOrArgChange: true };

/** Finds out who keeps the customer's choice, and asks only them what it is. */
function useOffersChoice() {
  const userId = useAppSelector(selectUserId);
  const isKeptByComms = useAppSelector(selectUserCanUseCommsPushSubscription);
  const keeper = useGetProfileFeatureFlagsQuery({ userId }, afresh);
  const isKeeperKnown = keeper.currentData !== undefined;

  const preferences = useGetCommsSubscriptionPreferencesQuery(
    isKeeperKnown && isKeptByComms ? { userId } : skipToken,
    afresh,
  );
  const group = useGetBrazeSubscriptionGroupStatusQuery(
    isKeeperKnown && !isKeptByComms
      ? { userId, subscriptionGroupId: config.BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID }
      : skipToken,
    afresh,
  );

  return { isKeptByComms, choice: together(keeper, isKeptByComms ? preferences : group) };
}
