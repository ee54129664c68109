/*
 * Draws the savings backup and overdraft cells of the protection page. Each takes its state and
 * action from its own toggle hook and reports a running change to the loader. The savings cell is
 * a plain switch, while the overdraft cell has three outcomes: nothing, a link or a switch.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectIsOverdraftFeatureUndiscoverable } from '@/domain/bankingUser/bankingFeatureSelectors';
import {
  selectUserIsOverdraftEligible,
  selectUserOverdraftProtectionAmount,
} from '@/domain/bankingUser/bankingUserSelectors';
import { useToggleOverdraftProtection } from './useToggleOverdraftProtection';
import { useToggleSavingsBackUp } from './useToggleSavingsBackUp';
import '../strings';

interface CellProps {
  analytics: AnalyticsPair;
  testID: string;
}

export function SavingsBackupCellSwitch({ analytics, testID }: CellProps) {
  const { isOn, toggle, isLoading } = useToggleSavingsBackUp();
  // Passes on the hook's busy state, so the wait shows in the app's loader and not in the cell.
  useLoader({ isLoading });
  return (
    <SwitchCell
      leftColumnPrimaryLabel={templateTs1(
        'savingsBackupOverdraftSettingsSavingsBackupCellPrimaryLabel',
      )}
      LeftmostColumn={
        <VANTUIcon name="CashControlTransfer" size="sxl" product="Cash" testID={`${testID}-icon`} />
      }
      value={isOn}
      onValueChange={() => void toggle()}
      product="Cash"
      borderBottom
      analytics={analytics}
      testID={testID}
    />
  );
}

/**
 * The analytics from CellProps are used for the switch alone; the link reports a fixed name of its
 * own, so interest in the tier isn't counted as a toggle.
 */
interface OverdraftCellSwitchProps extends CellProps {
  /** Tells customers who can't have it yet how to get it. */
  onPress: () => void;
  borderBottom?: boolean;
}

/** A switch for those who may have an overdraft, and the way to it for the others. */
export function OverdraftCellSwitch(props: OverdraftCellSwitchProps) {
  const { onPress, analytics, borderBottom = false, testID } = props;
  const { isOn, isKnown, toggle, isLoading } = useToggleOverdraftProtection();
  const isEligible = useAppSelector(selectUserIsOverdraftEligible);
  const isHidden = useAppSelector(selectIsOverdraftFeatureUndiscoverable);
  const overdraftEligibleAmount = useAppSelector(selectUserOverdraftProtectionAmount);
  useLoader({ isLoading });
  // Comes after the hooks, whose order must not change between renders, and before eligibility, so
  // an undiscoverable feature stays hidden even from someone eligible.
  if (isHidden) return null;

  // Shared by the link and the switch, so both look alike and keep the same test ID when
  // eligibility changes.
  const cell = {
    leftColumnPrimaryLabel: templateTs1('savingsBackupOverdraftSettingsOverdraftCellPrimaryLabel'),
    multilinePrimaryLabel: true,
    LeftmostColumn: (
      <VANTUIcon name="CardOverdraft" size="sxl" product="Cash" testID={`${testID}-icon`} />
    ),
    borderBottom,
    testID,
  };
  // No amount is named here, and the secondary text is coloured as a link because the whole cell
  // leads elsewhere.
  if (!isEligible) {
    return (
      <SmallCell
        {...cell}
        leftColumnSecondaryLabel={{
          text: templateTs1('savingsBackupOverdraftSettingsOverdraftCellNonCashPlusSecondaryLabel'),
          color: 'contentLink',
        }}
        onPress={onPress}
        analytics={['OverdraftAvailableWithPlus']}
      />
    );
  }
  // The value the switch reports is ignored: toggle works out the direction from the stored state,
  // and the switch shows that state. If a change fails, isOn stays as it was. Until the pocket is
  // known the switch is disabled, as there is nothing to change yet.
  return (
    <SwitchCell
      {...cell}
      leftColumnSecondaryLabel={{
        text: templateTs1('savingsBackupOverdraftSettingsOverdraftCellCashPlusSecondaryLabel', {
          overdraftEligibleAmount,
        }),
        color: 'contentPrimary',
      }}
      value={isOn}
      onValueChange={() => void toggle()}
      disabled={!isKnown}
      product="Cash"
      analytics={analytics}
    />
  );
}
