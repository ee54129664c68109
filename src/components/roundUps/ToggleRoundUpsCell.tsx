import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useSavedSwitch } from '@/core/hooks/useSavedSwitch';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useBankingCommandDisableCardAutoSaveMutation,
  useBankingCommandEnableCardAutoSaveMutation,
} from '@/domain/banking/commands/pocketCommands';
import { selectDefaultSavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { userCanCardRoundup } from '@/domain/bankingUser/bankingFeatureSelectors';
import './strings';

/** Purchases are rounded up to the dollar, and the rest is saved. */
export function ToggleRoundUpsCell({ product = 'RoundUps' }: { product?: ProductName }) {
  const canRoundUp = useAppSelector(userCanCardRoundup);
  const { isOn, change, isKnown } = useRoundUps(product);
  if (!canRoundUp) return null;
  const isOwnScreen = product === 'RoundUps';
  return (
    <SwitchCell
      leftColumnPrimaryLabel={templateTs1('cardRoundUpsLabel')}
      LeftmostColumn={
        isOwnScreen ? undefined : (
          <VANTUIcon name="MoneyMovementRoundUp" size="sxl" testID="toggle-card-round-ups-icon" />
        )
      }
      value={isOn}
      onValueChange={change}
      disabled={!isKnown}
      product={product}
      borderBottom={!isOwnScreen}
      analytics={['RoundUpsToggle']}
      testID="toggle-card-round-ups-cell"
    />
  );
}

function useRoundUps(product: ProductName) {
  const toast = useToast();
  const userId = useAppSelector(selectUserId);
  const pocket = useAppSelector(selectDefaultSavePocket(userId));
  const [enable] = useBankingCommandEnableCardAutoSaveMutation();
  const [disable] = useBankingCommandDisableCardAutoSaveMutation();
  const pocket_id = pocket?.pocket_id ?? '';

  const roundUps = useSavedSwitch(pocket?.card_auto_save_enabled ?? false, async (isOn) => {
    await (isOn ? enable : disable)({ pocket_id }).unwrap();
    toast.show({
      header: templateTs1(isOn ? 'roundUpsEnabledToast' : 'roundUpsDisabledToast'),
      product,
    });
  });
  return { ...roundUps, isKnown: pocket !== undefined };
}
