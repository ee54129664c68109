import { ActivityIndicator } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Unlike the app's loader it leaves the close button free. */
export function WaitingForCard() {
  const { colors } = useDesignTheme();
  return (
    <ScrollLayout testID="waiting-for-card">
      <Box flex={1} justifyContent="center">
        <ActivityIndicator
          size="large"
          color={colors.productBrandPrimary}
          accessibilityLabel={templateTs1('screenLoading')}
        />
        <CopyHeader
          alignCenter
          title={templateTs1('activateCardWaitingTitle')}
          subtitle={templateTs1('activateCardWaitingSubtitle')}
        />
      </Box>
    </ScrollLayout>
  );
}
