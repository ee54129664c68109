/*
 * Joins the round button, the menu sheet and a marker over the button's corner. A press and a
 * request from the store both end in the same open function, which moves the sheet through the ref
 * shared with it. Dismissing the sheet marks the promos as seen.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useShowCashControlFireIcon } from '@/components/cashControlPromos/useShowCashControlFireIcon';
import { useHasComeToRest } from '@/core/managers/useHasComeToRest';
import { CashControlMenuSheetV2 } from '../menu/CashControlMenuSheetV2';
import { CashControlButtonV2 } from './CashControlButtonV2';
import { FireIcon } from './FireIcon';
import { useSheetRequests } from './useSheetRequests';

/** How far the marker stands out over the button's box. */
const MARKER_OVERFLOW = 4;

type CashControlTabButtonProps = { testID: string; screen: string; onSheetOpen?: () => void };

/** The button with the menu it opens. */
export function CashControlTabButton(props: CashControlTabButtonProps) {
  const { testID, screen, onSheetOpen } = props;
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const isSettled = useHasComeToRest();
  // The hook is told to skip until useHasComeToRest returns true.
  const { shouldShowFireIcon, markPromosAsSeen } = useShowCashControlFireIcon({ skip: !isSettled });

  // The caller hears of the opening before the sheet is told to open, whichever way it was asked
  // for.
  const open = () => {
    onSheetOpen?.();
    openSheet();
  };
  // Requests from the store give no haptic, as that belongs to the press handler below.
  useSheetRequests({ open, close: closeSheet });

  // The marker lies over the button, so pointerEvents="none" is needed to let presses there reach
  // it.
  return (
    <Box>
      <CashControlButtonV2
        testID={`${testID}-fab-button`}
        screen={screen}
        onPress={() => {
          triggerHaptic('impactLight');
          open();
        }}
      />
      {shouldShowFireIcon ? (
        <Box
          pointerEvents="none"
          position="absolute"
          top={-MARKER_OVERFLOW}
          right={-MARKER_OVERFLOW}
          zIndex={1}
        >
          <FireIcon testID="cash-control-fire-icon" />
        </Box>
      ) : null}
      <CashControlMenuSheetV2
        testID={`${testID}-menu-sheet-v2`}
        actionSheetRef={actionSheetRef}
        onDismiss={markPromosAsSeen}
      />
    </Box>
  );
}
