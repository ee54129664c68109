/*
 * Lays out a page about the overdraft with a button in the footer that switches it. The header's
 * wording depends on two formatted amounts from the shared constants, and three fixed cells list
 * the features. The button gets its state and action from useToggleOverdraftProtection, and a
 * successful change takes the customer back to the previous screen.
 */
import { useNavigation } from '@react-navigation/native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import {
  selectMinMonthlyBalanceFormatted,
  selectMinMonthlyDDFormatted,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectIsOverdraftFeatureAvailable } from '@/domain/bankingUser/bankingFeatureSelectors';
import { LoadedSettings } from '../LoadedSettings';
import { ProtectionHeader } from './ProtectionPage';
import { useToggleOverdraftProtection } from './useToggleOverdraftProtection';
import '../strings';

const TEST_ID = 'overdraft-protection';

/** Explains the overdraft, and turns it on or off. */
export function OverdraftProtectionScreen() {
  // Either amount may be missing. The eligible text names both, so a single missing one is enough
  // to fall back to the text that needs neither.
  const minMonthlyDD = useAppSelector(selectMinMonthlyDDFormatted);
  const minBalanceDD = useAppSelector(selectMinMonthlyBalanceFormatted);
  // The button sits in the footer, outside LoadedSettings, so it can't count on that wrapper and
  // guards itself with isKnown.
  return (
    <ScrollLayout footer={<OverdraftProtectionButton />} testID={TEST_ID}>
      <LoadedSettings testID={TEST_ID}>
        <ProtectionHeader
          text={
            minMonthlyDD && minBalanceDD
              ? templateTs1('overdraftProtectionEligibleText', { minMonthlyDD, minBalanceDD })
              : templateTs1('overdraftProtectionPlusText')
          }
          linkAnalyticsName="OverdraftLearnMoreButton"
          testID={`${TEST_ID}-header`}
        />
        <Card>
          <OverdraftProtectionFeature
            icon="GenericNoFees"
            labelKey="overdraftProtectionNoFeesText"
          />
          <OverdraftProtectionFeature
            icon="CardOverdraft"
            labelKey="overdraftProtectionNoCoverageText"
          />
          <OverdraftProtectionFeature
            icon="MoneyMovementMoneyIn"
            labelKey="overdraftProtectionNoRepaidText"
          />
        </Card>
      </LoadedSettings>
    </ScrollLayout>
  );
}

/**
 * The label key doubles as the cell's test ID and as the start of the icon's, so two features with
 * the same key would clash in tests.
 */
type FeatureProps = { icon: IconName; labelKey: string };

const OverdraftProtectionFeature = ({ icon, labelKey }: FeatureProps) => (
  <SmallCell
    LeftmostColumn={
      <CircleWell color="backgroundQuaternary">
        <VANTUIcon name={icon} product="Cash" testID={`${labelKey}-icon`} />
      </CircleWell>
    }
    leftColumnPrimaryLabel={templateTs1(labelKey)}
    multilinePrimaryLabel
    chevron={false}
    testID={labelKey}
  />
);

function OverdraftProtectionButton() {
  const navigation = useNavigation();
  const { isOn, isKnown, toggle, isLoading } = useToggleOverdraftProtection();
  const isAvailable = useAppSelector(selectIsOverdraftFeatureAvailable);
  // Analytics report the change being asked for, not its result: with the overdraft on, a press
  // sends Enabled as old and Disabled as new, even if the change then fails.
  const [oldStatus, newStatus] = isOn ? ['Enabled', 'Disabled'] : ['Disabled', 'Enabled'];

  // Toggle resolves to whether the change was made. On false the customer stays on the page and
  // can try again.
  async function toggleAndLeave() {
    if (await toggle()) navigation.goBack();
  }
  // Disabled while the feature is unavailable or the pocket isn't in the store. Without the second
  // test the button would offer to turn on an overdraft whose state isn't known.
  return (
    <Button
      variant={isOn ? 'secondary' : 'primary'}
      color="productCash"
      onPress={toggleAndLeave}
      loading={isLoading}
      disabled={!isAvailable || !isKnown}
      analytics={['OverdraftToggleButton', { NewStatus: newStatus, OldStatus: oldStatus }]}
      testID={`${TEST_ID}-button`}
    >
      {templateTs1(isOn ? 'overdraftProtectionOffButton' : 'overdraftProtectionOnButton')}
    </Button>
  );
}
