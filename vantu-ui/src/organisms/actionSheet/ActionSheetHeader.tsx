import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { moveFocus } from '../../accessibility/moveFocus';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Box } from '../../atoms/Box';
import { Link } from '../../atoms/Link';
import { Text } from '../../atoms/Text';
import type { IconName } from '../../icons/icons';
import { getKitString } from '../../text/getKitString';
import type { ColorKey } from '../../theme/colors';
import { isWeb } from '../../utils/platform';
import { NavigationHeaderAction } from '../header/NavigationHeaderAction';

export interface SheetCloseAction {
  onCloseActionPress: () => void;
  analytics?: AnalyticsPair;
}

export interface SheetLeftAction {
  onLeftActionPress?: () => void;
  analytics?: AnalyticsPair;
  leftActionDisabled?: boolean;
  leftActionIcon?: IconName;
  leftActionText?: string;
}

export type SheetTitleSize = 'xs' | 's' | 'm' | 'l' | 'xl';

interface ActionSheetHeaderProps {
  title?: string;
  titleColor?: ColorKey;
  titleSize?: SheetTitleSize;
  productTitle?: string;
  subTitle?: string;
  subTitleColor?: ColorKey;
  closeAction?: SheetCloseAction;
  leftAction?: SheetLeftAction;
  backgroundColor?: ColorKey;
  testId?: string;
}

const ACTION_HEIGHT = 32;
/** Browsers would let it get narrower than what it holds, and the title lie over that. */
const SIDE = { flexGrow: 1, flexBasis: 0, minWidth: 'auto' } as const;

/** The title stays where it is whatever stands beside it. */
export function ActionSheetHeader(props: ActionSheetHeaderProps) {
  const {
    title,
    titleSize = 'xs',
    productTitle,
    subTitle,
    closeAction,
    testId,
    backgroundColor,
    leftAction,
    titleColor,
    subTitleColor,
  } = props;
  const titleRef = useFocusOnNewTitle(title);
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      paddingHorizontal="m"
      paddingVertical={title ? 'xs' : undefined}
      backgroundColor={backgroundColor}
      testID={`${testId}-action-sheet-header`}
    >
      <Box {...SIDE} alignItems="flex-start">
        {/* Another page has a way back of its own, so that the focus goes on to its title. */}
        <ActionSheetLeftAction
          key={title}
          {...leftAction}
          testID={`${testId}-action-sheet-header-left`}
        />
      </Box>
      <Box
        alignItems="center"
        justifyContent="center"
        minHeight={title ? ACTION_HEIGHT : undefined}
        maxWidth="66%"
        flexShrink={1}
      >
        {title ? (
          <Text
            ref={titleRef}
            accessibilityRole="header"
            variant={`title-${titleSize}-regular-corvel`}
            color={titleColor}
            textAlign="center"
            numberOfLines={1}
            testID="action-sheet-title-text"
          >
            {productTitle ? `${title} ${productTitle}` : title}
          </Text>
        ) : null}
        {subTitle ? (
          <Text variant="title-xs-regular" color={subTitleColor} textAlign="center">
            {subTitle}
          </Text>
        ) : null}
      </Box>
      <Box {...SIDE} alignItems="flex-end">
        {closeAction ? (
          <NavigationHeaderAction
            accessibilityLabel={getKitString('close')}
            icon="GenericClose"
            color="primaryA"
            onPress={closeAction.onCloseActionPress}
            analytics={closeAction.analytics}
            testID={`${testId}-action-sheet-header-close`}
          />
        ) : null}
      </Box>
    </Box>
  );
}

/**
 * Another title is another page, and the control that turned to it has gone. A phone's reader is led to the title; a
 * browser's by who turns the page.
 */
function useFocusOnNewTitle(title?: string) {
  const element = useRef<HostInstance>(null);
  const lastTitle = useRef(title);
  useEffect(() => {
    if (isWeb || title === lastTitle.current) return;
    lastTitle.current = title;
    if (element.current) moveFocus(element.current);
  }, [title]);
  return element;
}

/** What a sheet's header offers on the left, if anything: a word, or else an icon that leads back. */
function ActionSheetLeftAction(props: SheetLeftAction & { testID: string }) {
  const {
    onLeftActionPress: onPress,
    leftActionDisabled: disabled,
    analytics,
    testID,
    leftActionText,
    leftActionIcon,
  } = props;
  if (!onPress) return null;
  const action = { onPress, disabled, analytics, testID };
  if (leftActionText) return <Link {...action} variant="title-m-medium" label={leftActionText} />;
  if (!leftActionIcon) return null;
  const color = disabled ? 'contentDisabled' : 'primaryA';
  return (
    <NavigationHeaderAction
      {...action}
      icon={leftActionIcon}
      color={color}
      accessibilityLabel={getKitString('back')}
    />
  );
}
