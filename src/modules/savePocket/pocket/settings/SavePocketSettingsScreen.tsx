import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ToggleRoundUpsCell } from '@/components/roundUps/ToggleRoundUpsCell';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type BankingPocket, OwnerRelation, PocketType } from '@/domain/banking/endpoints';
import { getPocketInterestRate, toAPYWithLabel } from '@/domain/banking/pockets/pocketInterest';
import { isUserGeneratedPocket } from '@/domain/banking/pockets/pocketRules';
import { selectDefaultSavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { userCanCardRoundup } from '@/domain/bankingUser/bankingFeatureSelectors';
import { LoadedPocket } from '../LoadedPocket';
import { PocketPicture } from '../PocketPicture';
import { usePocket } from '../usePocket';
import { AccountDetails } from './AccountDetails';
import { GoalSettings } from './GoalSettings';
import { PayAutosaveAmountCell } from './PayAutosaveAmountCell';
import { SettingsSharedSection } from './SettingsSharedSection';
import { TogglePayAutoSaveCell } from './TogglePayAutoSaveCell';
import '../strings';

/** What can be changed about one pocket: as much as this customer may. */
export function SavePocketSettingsScreen({ route }: StaticScreenProps<{ pocketId: string }>) {
  const loaded = usePocket(route.params.pocketId);
  return (
    <ScrollLayout testID="save-pocket-settings">
      <LoadedPocket
        {...loaded}
        skeleton={<CardSectionSkeleton numberOfCells={3} testID="save-pocket-settings-skeleton" />}
      >
        {(pocket) => <PocketSettings pocket={pocket} />}
      </LoadedPocket>
    </ScrollLayout>
  );
}

function PocketSettings({ pocket }: { pocket: BankingPocket }) {
  const isOwner = pocket.context_user_relation === OwnerRelation.Owner;
  const isShared = pocket.members.length > 1;
  // The section stays to tell that the last of the others was removed.
  const [wasShared, setWasShared] = useState(isShared);
  if (isShared && !wasShared) setWasShared(true);
  return (
    <>
      <PocketTitle pocket={pocket} />
      {isOwner && isUserGeneratedPocket(pocket) ? <GoalSettings pocket={pocket} /> : null}
      {isOwner ? <AutomaticSaving pocket={pocket} /> : null}
      {wasShared ? <SettingsSharedSection pocket={pocket} /> : null}
      {isOwner ? <AccountDetails pocket={pocket} /> : null}
    </>
  );
}

function PocketTitle({ pocket }: { pocket: BankingPocket }) {
  const rate = getPocketInterestRate(pocket);
  return (
    <Box alignItems="center" gap="xs" paddingVertical="m">
      <PocketPicture pocket={pocket} />
      <Text variant="title-m-bold" textAlign="center" accessibilityRole="header">
        {pocket.name}
      </Text>
      {rate === undefined ? null : (
        <Text variant="title-xs-medium" color="contentSecondary">
          {toAPYWithLabel(rate)}
        </Text>
      )}
    </Box>
  );
}

/** Round-ups go to the account's own savings, a part of the pay to a pocket of its own. */
function AutomaticSaving({ pocket }: { pocket: BankingPocket }) {
  const userId = useAppSelector(selectUserId);
  const roundUpsPocket = useAppSelector(selectDefaultSavePocket(userId));
  const canRoundUp = useAppSelector(userCanCardRoundup);
  const isForPay = pocket.type === PocketType.PayAutosave;
  if (!isForPay && !(canRoundUp && pocket === roundUpsPocket)) return null;
  return (
    <>
      <SectionTitle title={templateTs1('savePocketAutomaticTitle')} />
      <Card>
        {isForPay ? (
          <>
            <TogglePayAutoSaveCell />
            <PayAutosaveAmountCell pocket={pocket} />
          </>
        ) : (
          <ToggleRoundUpsCell />
        )}
      </Card>
    </>
  );
}
