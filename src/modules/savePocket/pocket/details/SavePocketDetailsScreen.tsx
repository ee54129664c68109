/*
 * Puts together the page of one pocket, found by the pocketId in the route. The screen loads it
 * with usePocket, and LoadedPocket shows a skeleton or hands the pocket to PocketContent, which
 * stacks balance, transfers, round-ups and activity. The header is set apart from that, so it also
 * has to cope with a pocket that is not there yet. A modal for a newly created goal lies on top
 * and is steered by useCreatedGoalFeedback.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { PocketTransactionsSnapshot } from '@/components/transactions/PocketTransactionsSnapshot';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { selectDefaultSavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { LoadedPocket } from '../LoadedPocket';
import { RoundUpsCard } from '../roundUps/RoundUpsCard';
import { usePocket } from '../usePocket';
import { useSavePocketNavigation } from '../useSavePocketNavigation';
import { AutomaticTransfers } from './AutomaticTransfers';
import { PocketBalance, PocketBalanceSkeleton } from './PocketBalance';
import { useCreatedGoalFeedback } from './useCreatedGoalFeedback';
import '../strings';

/** One savings account or goal: what it holds, how far it has come, and what fills it. */
export function SavePocketDetailsScreen({ route }: StaticScreenProps<{ pocketId: string }>) {
  const dispatch = useAppDispatch();
  const loaded = usePocket(route.params.pocketId);
  useScreenFocusTimer('SavePocketDetails');
  // Called outside LoadedPocket, so it runs while the pocket is still undefined and again once it
  // is known.
  useHeader(loaded.pocket);
  return (
    <ScrollLayout
      enableRefresh
      onRefresh={() => {
        // The activity and the schedule, too.
        invalidateTags(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
        // Returned so that the layout can follow the pocket's own query; the invalidation above is
        // not waited for.
        return loaded.query.refetch();
      }}
      product="Savings"
      testID="save-pocket-details"
    >
      <LoadedPocket {...loaded} skeleton={<PocketBalanceSkeleton />}>
        {(pocket) => <PocketContent pocket={pocket} />}
      </LoadedPocket>
    </ScrollLayout>
  );
}

/** Names the pocket, and leads to its settings. */
function useHeader(pocket?: BankingPocket) {
  const navigation = useSavePocketNavigation();
  // Until there is a pocket, the title is a blank rather than undefined, and without an id there
  // is no settings button.
  const { pocket_id: pocketId, name: title = ' ' } = pocket ?? {};
  // A layout effect sets the options before the screen is painted, so a known name does not flash
  // in late.
  useLayoutEffect(() => {
    const settings = pocketId && (
      <NavigationHeaderAction
        icon="GenericSettings"
        iconSize="l"
        accessibilityLabel={templateTs1('savePocketSettingsTitle')}
        onPress={() => navigation.navigate('SavePocketSettings', { pocketId })}
        analytics={['SavePocketSettings']}
        testID="save-pocket-settings-button"
      />
    );
    // Title and id are dependencies, so a renamed pocket gets its new title here, while a change
    // of balance alone does not set the options again.
    navigation.setOptions({ title, headerRight: () => settings });
  }, [navigation, title, pocketId]);
}

/**
 * A component of its own, so that its hooks run only with a pocket at hand and not while one is
 * loading.
 */
function PocketContent({ pocket }: { pocket: BankingPocket }) {
  const { createdModalVisible, dismiss } = useCreatedGoalFeedback({ pocket });
  const userId = useAppSelector(selectUserId);
  // Compared below by identity, not by id: the round-ups card shows only if usePocket and this
  // selector hand out the very same object. A copy of the pocket made on either way would hide the
  // card.
  const roundUpsPocket = useAppSelector(selectDefaultSavePocket(userId));
  return (
    <>
      <PocketBalance pocket={pocket} />
      <AutomaticTransfers pocket={pocket} />
      {pocket === roundUpsPocket ? <RoundUpsCard /> : null}
      <PocketTransactionsSnapshot
        pocketId={pocket.pocket_id}
        product="Savings"
        testID="save-pocket-activity"
      />
      <SpeedBumpModal
        isVisible={createdModalVisible}
        icon="GoalsCelebrate"
        product="Savings"
        header={templateTs1('savePocketGoalCreatedHeader')}
        subheader={templateTs1('savePocketGoalCreatedSubheader', { pocketName: pocket.name })}
        primaryButton={templateTs1('done')}
        onPrimaryPress={dismiss}
        primaryButtonAnalytics={['SuccessModalPrimaryButton']}
        testID="save-pocket-goal-created"
      />
    </>
  );
}
