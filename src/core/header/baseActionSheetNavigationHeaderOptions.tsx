import { NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { CloseButton } from './CloseButton';
import { getSubtitle } from './getSubtitle';
import type { HeaderRendererProps } from './screenOptions';

/** Makes the header of stacks that live in a bottom sheet; `onPress` closes the sheet. */
export const baseActionSheetNavigationHeaderOptions =
  (
    onPress: () => void,
    { backgroundColor = 'backgroundPrimary' }: { backgroundColor?: ColorKey } = {},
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
        headerRight={<CloseButton onPress={onPress} />}
      />
    );
  };
