/*
 * Builds the headers of second-level screens and the back control they share. Both renderers turn
 * off the bar's own back button and put L2BackAction at the left, which picks the words and leaves
 * the rest to BackButtonAction. A press there runs through PressableContainer, which wraps the
 * handler for analytics, and then leaves the screen, unless the caller gave a handler of its own.
 */
import type { ComponentProps } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { monitoringName } from 'vantu-ui/analytics/monitoringName';
import { Box, createThemedBox } from 'vantu-ui/atoms/Box';
import { PressableBase } from 'vantu-ui/atoms/PressableBase';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { HeaderProductTitle } from 'vantu-ui/organisms/header/HeaderProductTitle';
import { getKitString } from 'vantu-ui/text/getKitString';
import { useClickAnalytics } from '@/core/analytics/useAnalyticsTrack';
import { unlessHeld } from '@/core/loader/useHoldPage';
import { type HeaderNavigation, leaveScreen } from './leaveScreen';
import { getSubtitle, type HeaderRendererProps, renderNavigationHeader } from './navigationHeader';

/** The header of a product's second-level screens: the way back by name, and a large title below. */
export function renderL2ProductHeader({ navigation, options }: HeaderRendererProps) {
  // A title given as a function is passed on as it is, and anything else is wrapped in
  // HeaderProductTitle. A `headerLeft` that returns null or undefined still gets the standard way
  // back.
  const { title, headerTitle = title, headerLeft, headerRight } = options;
  return renderNavigationHeader({
    isLowerHeader: true,
    canGoBack: false,
    headerLeft: headerLeft?.({ canGoBack: true }) ?? (
      <L2BackAction navigation={navigation} options={options} />
    ),
    headerRight: () => headerRight?.({ canGoBack: false }),
    headerTitle:
      typeof headerTitle === 'function'
        ? headerTitle
        : () => <HeaderProductTitle title={headerTitle} subtitle={getSubtitle(options)} />,
  });
}

/** The way back alone, for a screen that starts with a search field. */
export const renderInvestSearchL2Header = ({ navigation, options }: HeaderRendererProps) =>
  renderNavigationHeader({
    canGoBack: false,
    headerLeft: <L2BackAction navigation={navigation} options={options} />,
    headerRight: options.headerRight?.({ canGoBack: false }),
  });

/**
 * `customBackTitle` is typed as unknown, so L2BackAction takes it only if it is a string. An empty
 * string counts as one and leaves the chevron without words.
 */
type L2BackActionProps = Pick<HeaderRendererProps, 'navigation' | 'options'>;

/** The way back of second-level screens, under the name the screen gives it. */
const L2BackAction = ({ navigation, options: { customBackTitle } }: L2BackActionProps) => (
  <Box flexDirection="row" alignItems="center">
    <BackButtonAction
      navigation={navigation}
      backTitle={typeof customBackTitle === 'string' ? customBackTitle : getKitString('back')}
    />
  </Box>
);

interface BackButtonActionProps {
  navigation?: HeaderNavigation;
  /** The title of the screen that a press leads back to. */
  backTitle?: string;
  /**
   * Replaces leaving the screen rather than adding to it: with a handler here, `navigation` isn't
   * used.
   */
  onPress?: (event: GestureResponderEvent) => void;
}

/**
 * Widens the area that takes a press by 14 on each side, without moving what is around it.
 */
const TOUCH_MARGIN = 14;

/**
 * Screen readers hear the kit's word for back, whatever `backTitle` shows.
 */
export function BackButtonAction({ navigation, backTitle, onPress }: BackButtonActionProps) {
  const goBack = navigation && (() => leaveScreen(navigation, 'go-back'));
  return (
    <PressableContainer
      flexDirection="row"
      alignItems="center"
      accessibilityLabel={getKitString('back')}
      accessibilityRole="button"
      accessibilityHint={getKitString('backHint')}
      hitSlop={TOUCH_MARGIN}
      onPress={unlessHeld(onPress ?? goBack)}
      testID="navigation-header-back-container"
    >
      <VANTUIcon
        name="UtilityCellChevronLeft"
        size="s"
        color="contentPrimary"
        testID="navigation-header-back-button"
      />
      <Text variant="title-s-medium" color="contentPrimary" paddingLeft="xs" numberOfLines={1}>
        {backTitle}
      </Text>
    </PressableContainer>
  );
}

const PressableBox = createThemedBox(PressableBase);

type PressableContainerProps = ComponentProps<typeof PressableBox> & {
  /**
   * Typed by the hook's first parameter, so the two can't drift apart.
   */
  analytics?: Parameters<typeof useClickAnalytics>[0];
  'dd-action-name'?: string;
};

/** Unlike the kit's, it reports its clicks with the page and the visit they were made on. */
export function PressableContainer(props: PressableContainerProps) {
  // `analytics` and the action name are taken out here so that they don't reach the box as props.
  // The name falls back to the test id and then to the first analytics entry: the back button,
  // which gives no name, is monitored as "navigation-header-back-container".
  const { analytics, onPress, 'dd-action-name': actionName, ...rest } = props;
  // The press type allows null, which becomes undefined for the hook.
  const press = useClickAnalytics(analytics, onPress ?? undefined);
  return (
    <PressableBox
      {...monitoringName(actionName ?? rest.testID ?? analytics?.[0])}
      {...rest}
      onPress={press}
    />
  );
}
