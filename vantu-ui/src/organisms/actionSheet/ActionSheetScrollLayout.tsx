import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';
import { Box } from '../../atoms/Box';
import { KeyboardAvoidingBox } from '../../atoms/KeyboardAvoidingBox';
import { SafeAreaBox } from '../../atoms/SafeAreaBox';
import { useIsEnlarged } from '../../hooks/useIsEnlarged';
import { usePageRoom } from '../../hooks/usePageRoom';
import type { ColorKey } from '../../theme/colors';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { ScreenFoot } from '../toast/toastFloor';
import { ActionSheetScrollView } from './SheetPartsContext';

interface ActionSheetScrollLayoutProps
  extends Pick<
    ScrollViewProps,
    'bounces' | 'keyboardShouldPersistTaps' | 'scrollEnabled' | 'stickyHeaderIndices'
  > {
  children?: ReactNode;
  backgroundColor?: ColorKey;
  /** Stays in place below the content, but on an enlarged page, where that needs the room. */
  footer?: ReactNode;
  /** What stands above it on a page, down from the window's top. */
  headerHeight?: number;
  withoutGutter?: boolean;
  testID?: string;
}

/** A sheet's content that scrolls above its footer. */
export function ActionSheetScrollLayout(props: ActionSheetScrollLayoutProps) {
  const {
    backgroundColor = 'backgroundPrimary',
    bounces = true,
    scrollEnabled = true,
    children,
    footer,
    withoutGutter,
    testID,
    headerHeight,
    stickyHeaderIndices,
    keyboardShouldPersistTaps,
  } = props;
  const isEnlarged = useIsEnlarged();
  const { spacing } = useDesignTheme();
  return (
    <SafeAreaBox
      edges={['left', 'right']}
      flex={1}
      backgroundColor={backgroundColor}
      style={usePageRoom(headerHeight)}
      testID={testID}
    >
      <KeyboardAvoidingBox headerHeight={headerHeight}>
        <ActionSheetScrollView
          contentContainerStyle={{
            flexGrow: 1,
            paddingHorizontal: withoutGutter ? 0 : spacing.m,
          }}
          tabIndex={0}
          bounces={bounces}
          overScrollMode={bounces ? 'auto' : 'never'}
          scrollEnabled={scrollEnabled}
          showsHorizontalScrollIndicator={false}
          showsVerticalScrollIndicator={false}
          stickyHeaderIndices={isEnlarged ? undefined : stickyHeaderIndices}
          keyboardShouldPersistTaps={keyboardShouldPersistTaps}
          testID={`${testID}-scroll-view`}
        >
          {children}
          {footer && isEnlarged ? (
            <Box
              paddingVertical="gutter"
              paddingHorizontal={withoutGutter ? 'gutter' : undefined}
              style={{ marginTop: 'auto' }}
            >
              {footer}
            </Box>
          ) : null}
        </ActionSheetScrollView>
        {footer && !isEnlarged ? <ScreenFoot padding="gutter">{footer}</ScreenFoot> : null}
      </KeyboardAvoidingBox>
    </SafeAreaBox>
  );
}
