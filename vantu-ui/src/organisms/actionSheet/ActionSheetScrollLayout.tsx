import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';
import { KeyboardAvoidingBox } from '../../atoms/KeyboardAvoidingBox';
import { SafeAreaBox } from '../../atoms/SafeAreaBox';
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
  /** Stays in place below the content. */
  footer?: ReactNode;
  /** What stands above it on a page, down from the window's top. */
  headerHeight?: number;
  withoutGutter?: boolean;
  testID?: string;
}

/** A sheet's content that scrolls, above a footer that doesn't. */
export function ActionSheetScrollLayout(props: ActionSheetScrollLayoutProps) {
  const { backgroundColor = 'backgroundPrimary', bounces = true, scrollEnabled = true } = props;
  const { children, footer, testID } = props;
  const { spacing } = useDesignTheme();
  return (
    <SafeAreaBox
      edges={['left', 'right']}
      flex={1}
      backgroundColor={backgroundColor}
      style={usePageRoom(props.headerHeight)}
      testID={testID}
    >
      <KeyboardAvoidingBox headerHeight={props.headerHeight}>
        <ActionSheetScrollView
          contentContainerStyle={{
            flexGrow: 1,
            paddingHorizontal: props.withoutGutter ? 0 : spacing.m,
          }}
          tabIndex={0}
          bounces={bounces}
          overScrollMode={bounces ? 'auto' : 'never'}
          scrollEnabled={scrollEnabled}
          showsHorizontalScrollIndicator={false}
          showsVerticalScrollIndicator={false}
          stickyHeaderIndices={props.stickyHeaderIndices}
          keyboardShouldPersistTaps={props.keyboardShouldPersistTaps}
          testID={`${testID}-scroll-view`}
        >
          {children}
        </ActionSheetScrollView>
        {footer ? <ScreenFoot padding="gutter">{footer}</ScreenFoot> : null}
      </KeyboardAvoidingBox>
    </SafeAreaBox>
  );
}
