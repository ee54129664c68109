import { Box } from 'vantu-ui/atoms/Box';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { Layout } from 'vantu-ui/templates/Layout';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface ConnectingPageProps {
  color?: ColorKey;
  testID: string;
}

/** Stands behind the screens of the firm that links banks. */
export const ConnectingPage = ({ color, testID }: ConnectingPageProps) => (
  <Layout testID={testID}>
    <Box
      flex={1}
      alignItems="center"
      justifyContent="center"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={templateTs1('plaidScreenLoading')}
    >
      <LoaderDots size={20} variant={color} testID={`${testID}-loader`} />
    </Box>
  </Layout>
);
