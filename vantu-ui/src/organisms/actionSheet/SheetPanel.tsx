import BottomSheet, {
  type BottomSheetBackdropProps,
  BottomSheetFlatList,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useSafeInsets } from '../../hooks/useSafeInsets';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { ActionSheetContent } from './ActionSheetContent';
import type { ActionSheetProps } from './actionSheetProps';
import { Backdrop } from './Backdrop';
import { Handle } from './Handle';
import { SheetLayer } from './SheetLayer';
import { SheetPartsContext } from './SheetPartsContext';
import { useIsDismissible } from './useIsDismissible';
import { useReachBelow } from './useReachBelow';
import type { SheetHandle } from './useSheet';
import { useTrackSheetOpen } from './useTrackSheetOpen';

const PARTS = { ScrollView: BottomSheetScrollView, FlatList: BottomSheetFlatList };
const CORNER_RADIUS = 20;
/** How much of the window a sheet takes for its content alone. */
const LARGEST_SHARE = 0.9;

const backdrops = {
  close: (props: BottomSheetBackdropProps) => <Backdrop {...props} pressBehavior="close" />,
  none: (props: BottomSheetBackdropProps) => <Backdrop {...props} pressBehavior="none" />,
};

export type SheetPanelProps = Omit<ActionSheetProps, 'actionSheetRef'> & { ref: Ref<SheetHandle> };

/** A sheet on the screen: it comes up when it is drawn and reports when it has gone. */
export function SheetPanel(props: SheetPanelProps) {
  const { ref, analytics, snapPoints, height, index = 0, onDismiss, ...content } = props;
  const { backgroundColor = 'backgroundPrimary', isDismissible = true, hasHeader = true } = content;
  const sheet = useRef<BottomSheet>(null);
  const { colors } = useDesignTheme();
  const { top } = useSafeInsets();
  const window = useThemedWindowDimensions();
  const { onChange } = useTrackSheetOpen(analytics);
  const allowed = useIsDismissible(isDismissible);
  const heights = snapPoints ?? (height ? [height] : undefined);
  const enableDynamicSizing = content.enableDynamicSizing ?? !heights;

  useReachBelow(() => sheet.current?.expand());

  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.snapToIndex(index),
    close: () => sheet.current?.close(),
  }));

  return (
    <SheetLayer
      accessibilityLabel={content.accessibilityLabel ?? content.headerText}
      onRequestClose={Object.values(allowed).some(Boolean) ? close : undefined}
    >
      <BottomSheet
        ref={sheet}
        index={index}
        snapPoints={enableDynamicSizing ? undefined : heights}
        enableDynamicSizing={enableDynamicSizing}
        maxDynamicContentSize={Math.floor(window.height * LARGEST_SHARE)}
        enablePanDownToClose={allowed.isDismissibleSwipeDown}
        topInset={top}
        android_keyboardInputMode="adjustResize"
        keyboardBlurBehavior="restore"
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        backdropComponent={allowed.isDismissibleBackdrop ? backdrops.close : backdrops.none}
        handleComponent={content.hideHandle ? null : Handle}
        backgroundComponent={null}
        style={{
          backgroundColor: colors[backgroundColor],
          marginHorizontal: window.layoutMarginHorizontal,
          borderTopLeftRadius: CORNER_RADIUS,
          borderTopRightRadius: CORNER_RADIUS,
          overflow: 'hidden',
        }}
        onChange={onChange}
        onClose={onDismiss}
      >
        <SheetPartsContext value={PARTS}>
          <ActionSheetContent
            {...content}
            hasHeader={hasHeader}
            headerBackgroundColor={content.headerBackgroundColor ?? backgroundColor}
            enableDynamicSizing={enableDynamicSizing}
            isDismissibleCloseButton={allowed.isDismissibleCloseButton}
            defaultCloseAction={{
              onCloseActionPress: close,
              analytics: analytics[0] ? [`${analytics[0]}CloseButton`, analytics[1]] : undefined,
            }}
          />
        </SheetPartsContext>
      </BottomSheet>
    </SheetLayer>
  );
}
