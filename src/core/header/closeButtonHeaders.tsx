import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { CloseButton, createNavigationCloseButton } from './headerButtons';
import type { NavigationAction } from './leaveScreen';
import {
  baseNavigationHeaderOptions,
  getHeaderColor,
  getSubtitle,
  type HeaderRendererProps,
  renderNavigationHeader,
} from './navigationHeader';

/** Title and close button, and no way back. */
export function closeButtonHeader({ navigation, options }: HeaderRendererProps) {
  const backgroundColor = getHeaderColor(options);
  return renderNavigationHeader({
    title: options.title || ' ',
    headerTitle: options.headerTitle,
    subtitle: getSubtitle(options),
    canGoBack: false,
    headerTransparent: options.headerTransparent,
    backgroundColor,
    headerRight: createNavigationCloseButton({ navigation, dark: backgroundColor !== undefined }),
  });
}

/** Makes a header whose close button takes the given step. */
export const closeButtonHeaderWithAction =
  (navigationAction: NavigationAction, analytics?: AnalyticsPair) =>
  ({ navigation, options }: HeaderRendererProps) =>
    renderNavigationHeader({
      title: options.title || ' ',
      headerTitle: options.headerTitle,
      subtitle: getSubtitle(options),
      canGoBack: false,
      headerRight: createNavigationCloseButton({ navigation, navigationAction, analytics }),
    });

interface CustomPress {
  onPress: () => void;
  analytics?: AnalyticsPair;
  /** Adds the way back. */
  showHeaderLeft?: boolean;
}

/** Makes a header whose close button does what the screen says. */
export const closeButtonHeaderWithCustomPress =
  ({ onPress, analytics, showHeaderLeft = false }: CustomPress) =>
  ({ navigation, options }: HeaderRendererProps) =>
    renderNavigationHeader({
      title: options.title || ' ',
      headerTitle: options.headerTitle,
      canGoBack: showHeaderLeft,
      goBack: showHeaderLeft ? navigation.goBack : undefined,
      backgroundColor: getHeaderColor(options),
      headerRight: createNavigationCloseButton({ onPress, analytics }),
    });

/** The base header with a button at its right end that leaves the whole flow. */
export function baseNavigationHeaderOptionsWithCloseButton(props: HeaderRendererProps) {
  const { navigation, options } = props;
  const headerRight: typeof options.headerRight = (item) => (
    <Box flexDirection="row" alignItems="center" gap="s">
      {options.headerRight?.(item)}
      <CloseButton navigation={navigation} navigationAction="go-to-parent" />
    </Box>
  );
  return baseNavigationHeaderOptions({ ...props, options: { ...options, headerRight } });
}

/** Makes the header of stacks that live in a bottom sheet; `onPress` closes the sheet. */
export const baseActionSheetNavigationHeaderOptions =
  (
    onPress: () => void,
    {
      backgroundColor = 'backgroundPrimary',
      analytics,
    }: { backgroundColor?: ColorKey; analytics?: AnalyticsPair } = {},
  ) =>
  ({ navigation, options, back }: HeaderRendererProps) => {
    if (options.headerShown === false) return null;
    return (
      <NavigationHeader
        isBottomSheet
        hasSafeAreaPadding={false}
        hasLayoutMarginHorizontal={false}
        backgroundColor={backgroundColor}
        title={options.title || ' '}
        headerTitle={options.headerTitle}
        subtitle={getSubtitle(options)}
        canGoBack={back !== undefined}
        goBack={navigation.goBack}
        headerLeft={options.headerLeft?.({ canGoBack: navigation.canGoBack() })}
        headerRight={<CloseButton onPress={onPress} analytics={analytics} />}
      />
    );
  };
