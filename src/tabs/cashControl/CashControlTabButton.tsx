import { useEffect, useEffectEvent } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { OWN_COLORS } from 'vantu-ui/theme/styles';
import { useHasComeToRest } from '@/core/hooks/useHasComeToRest';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { config } from '@/core/settings/config';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  selectCashControlSheetTriggerClose,
  selectCashControlSheetTriggerOpen,
} from '@/core/store/slices/appSelectors';
import {
  triggerCloseCashControlSheet,
  triggerOpenCashControlSheet,
} from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useShowCashControlFireIcon } from '@/domain/cashControl/cashControlPromos';
import { useIsBalanceAwaited } from '@/domain/home/useIsBalanceAwaited';
import { FireIcon } from './FireIcon';
import { CashControlMenuSheetV2 } from './menu/CashControlMenuSheetV2';
import './strings';

/** How far the marker stands out over the button's box. */
const MARKER_OVERFLOW = 4;

type CashControlTabButtonProps = { testID: string; screen: string; onSheetOpen?: () => void };

/** The button with the menu it opens. */
export function CashControlTabButton(props: CashControlTabButtonProps) {
  const { testID, screen, onSheetOpen } = props;
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const isSettled = useHasComeToRest({ busy: useIsBalanceAwaited() });
  const { shouldShowFireIcon, markPromosAsSeen } = useShowCashControlFireIcon({ skip: !isSettled });

  const open = () => {
    onSheetOpen?.();
    openSheet();
  };
  useSheetRequests({ open, close: closeSheet });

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

const BUTTON_SIZE = 68;

type CashControlButtonV2Props = { testID: string; screen: string; onPress: () => void };

/** The round button in the middle of the tab bar. */
function CashControlButtonV2({ testID, screen, onPress }: CashControlButtonV2Props) {
  const openTestTools = useOpener()(['TestAccount']);
  return (
    <Box
      width={BUTTON_SIZE}
      height={BUTTON_SIZE}
      borderRadius={BUTTON_SIZE / 2}
      backgroundColor="accentA"
      style={OWN_COLORS}
      testID={`${testID}-container`}
    >
      <PressableContainer
        flex={1}
        alignItems="center"
        justifyContent="center"
        borderRadius={BUTTON_SIZE / 2}
        accessibilityRole="button"
        accessibilityLabel={templateTs1('cashControlSheetHeader')}
        accessibilityHint={templateTs1('cashControlSheetHint')}
        analytics={['CashControlButton', { Screen: screen }]}
        onPress={onPress}
        // Whoever holds the button that long didn't mean to open the menu. Testers find their tools so.
        onLongPress={openTestTools ?? (() => {})}
        delayLongPress={config.UNIVERSAL_LOGIN_DELAY_LONG_PRESS}
        testID={testID}
      >
        <VANTUIcon
          name="CashControlFabLogo"
          size="_cashControl"
          color="accentAExtraDark"
          testID={`${testID}-icon`}
        />
      </PressableContainer>
    </Box>
  );
}

/** Does once what other screens ask of the menu, also when they asked before it was there. */
function useSheetRequests({ open, close }: { open: () => void; close: () => void }) {
  const dispatch = useAppDispatch();
  const isOpenWanted = useAppSelector(selectCashControlSheetTriggerOpen);
  const isCloseWanted = useAppSelector(selectCashControlSheetTriggerClose);

  const openOnce = useEffectEvent(() => {
    dispatch(triggerOpenCashControlSheet(false));
    open();
  });
  const closeOnce = useEffectEvent(() => {
    dispatch(triggerCloseCashControlSheet(false));
    close();
  });
  useEffect(() => {
    if (isOpenWanted) openOnce();
  }, [isOpenWanted]);
  useEffect(() => {
    if (isCloseWanted) closeOnce();
  }, [isCloseWanted]);
}
