import type { ReactNode } from 'react';
import { useAccessibilityFocus } from '../../accessibility/useAccessibilityFocus';
import { Box } from '../../atoms/Box';
import type { ColorKey } from '../../theme/colors';
import { isAndroid } from '../../utils/platform';
import { QUARTER_SEC_IN_MS } from '../../utils/timing';
import { ActionSheetHeader } from './ActionSheetHeader';
import type { SheetCloseAction, SheetLeftAction, SheetTitleSize } from './actionSheetHeaderProps';
import { DynamicSizingWrapper } from './DynamicSizingWrapper';

export interface ActionSheetContentProps {
  children?: ReactNode;
  accessibilityLabel?: string;
  enableDynamicSizing?: boolean;
  hasHeader?: boolean;
  headerText?: string;
  headerTextColor?: ColorKey;
  headerTextSize?: SheetTitleSize;
  headerBackgroundColor?: ColorKey;
  headerProductText?: string;
  headerSubText?: string;
  headerSubTextColor?: ColorKey;
  headerLeftAction?: SheetLeftAction;
  /** Takes the place of the sheet's own close action. */
  headerCloseAction?: SheetCloseAction;
  defaultCloseAction?: SheetCloseAction;
  isDismissibleCloseButton?: boolean;
  testID?: string;
}

export function ActionSheetContent(props: ActionSheetContentProps) {
  const { headerCloseAction = props.defaultCloseAction, isDismissibleCloseButton } = props;
  const focusRef = useAccessibilityFocus({ delayMs: QUARTER_SEC_IN_MS });
  const header = props.hasHeader ? (
    <ActionSheetHeader
      title={props.headerText}
      titleColor={props.headerTextColor}
      titleSize={props.headerTextSize}
      productTitle={props.headerProductText}
      subTitle={props.headerSubText}
      subTitleColor={props.headerSubTextColor}
      leftAction={props.headerLeftAction}
      backgroundColor={props.headerBackgroundColor}
      closeAction={isDismissibleCloseButton ? headerCloseAction : undefined}
      testId={props.testID}
    />
  ) : null;
  return (
    <Box
      ref={focusRef}
      flex={1}
      accessible={isAndroid}
      accessibilityLabel={props.accessibilityLabel}
    >
      <DynamicSizingWrapper enableDynamicSizing={props.enableDynamicSizing} header={header}>
        {props.children}
      </DynamicSizingWrapper>
    </Box>
  );
}
