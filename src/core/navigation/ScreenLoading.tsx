import { HeaderBackContext, HeaderShownContext } from '@react-navigation/elements';
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { ENDING } from 'vantu-ui/accessibility/ending';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import { useEndsWaiting } from 'vantu-ui/overlay/useEndsWaiting';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isFirstPageShown } from '@/platform/firstPage';
import './strings';

type Props = {
  hasFailed: boolean;
  /** Why, where it isn't the connection. */
  reason?: string;
  onRetry: () => void;
};

/** Stands in for a screen whose code is on its way, or can't be had just now. */
export function ScreenLoading(props: Props) {
  // The page that shows first covers it, and stays for as long as there is one of these: drawing more of a start's
  // many loaders would only keep the processor busy.
  if (!props.hasFailed && isFirstPageShown()) return <View role="progressbar" />;
  return <VisibleLoading {...props} />;
}

function VisibleLoading({ hasFailed, reason, onRetry }: Props) {
  const { colors } = useDesignTheme();
  const goBack = useOwnWayBack();
  return (
    // A dialog's words would lie on those of the page below.
    <Box flex={1} backgroundColor={hasFailed && goBack ? 'backgroundPrimary' : undefined}>
      {goBack && (
        <NavigationHeader title=" " backgroundColor="translucent" canGoBack goBack={goBack} />
      )}
      <Box flex={1} alignItems="center" justifyContent="center" padding="xl" gap="l">
        {hasFailed ? (
          <Failure reason={reason ?? templateTs1('screenLoadingFailed')} onRetry={onRetry} />
        ) : (
          <ActivityIndicator
            color={colors.contentTertiary}
            accessibilityLabel={templateTs1('screenLoading')}
          />
        )}
      </Box>
    </Box>
  );
}

function Failure({ reason, onRetry }: { reason: string; onRetry: () => void }) {
  useEndsWaiting();
  return (
    <Box {...ENDING} alignItems="center" gap="l">
      <Text
        variant="body-m-regular"
        color="contentSecondary"
        textAlign="center"
        accessibilityRole="header"
      >
        {reason}
      </Text>
      <PressableContainer padding="s" onPress={onRetry}>
        <Text variant="title-s-bold">{templateTs1('screenLoadingRetry')}</Text>
      </PressableContainer>
    </Box>
  );
}

/** A stack that is still to come would have brought the header. */
function useOwnWayBack(): (() => void) | undefined {
  const navigation = useContext(NavigationContext);
  const hasHeader = useContext(HeaderShownContext);
  const hasPageBefore = useContext(HeaderBackContext) !== undefined;
  return hasPageBefore && !hasHeader ? navigation?.goBack : undefined;
}
