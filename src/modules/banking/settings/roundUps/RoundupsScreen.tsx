/*
 * Shows a heading and, inside LoadedSettings, either the toggle for round-ups or a line saying
 * they aren't available. Importing the strings module is needed for its effect alone, as it
 * registers the texts looked up here. The subheader is trimmed because its text ends in a space.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ToggleRoundUpsCell } from '@/components/roundUps/ToggleRoundUpsCell';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { userCanCardRoundup } from '@/domain/bankingUser/bankingFeatureSelectors';
import { LoadedSettings } from '../LoadedSettings';
import '../strings';

/** Whether purchases are rounded up, and where the spare change goes. */
export const RoundupsScreen = () => (
  <ScrollLayout testID="round-ups-settings">
    <PageTitle
      title={templateTs1('roundupsSettingsHeader')}
      subtitle={templateTs1('roundupsSettingsSubheader').trim()}
      testID="round-ups-settings-header"
    />
    <LoadedSettings testID="round-ups-settings">
      <RoundUpsSwitch />
    </LoadedSettings>
  </ScrollLayout>
);

/**
 * Kept apart from the screen so that the store is read where this is rendered, within
 * LoadedSettings, and not by the screen around it.
 */
function RoundUpsSwitch() {
  const canRoundUp = useAppSelector(userCanCardRoundup);
  return canRoundUp ? (
    <Card>
      <ToggleRoundUpsCell />
    </Card>
  ) : (
    <Text variant="body-s-regular" color="contentSecondary" margin="s">
      {templateTs1('roundupsSettingsUnavailableText')}
    </Text>
  );
}
