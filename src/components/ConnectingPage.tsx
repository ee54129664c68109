import { Box } from 'vantu-ui/atoms/Box';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { Layout } from 'vantu-ui/templates/Layout';
import type { ColorKey } from 'vantu-ui/theme/colors';

interface ConnectingPageProps {
  /** What is loading, for who can't see it. */
  label: string;
  color?: ColorKey;
  headerHeight?: number;
  testID: string;
}

/** Stands behind the screens of another firm until they show. */
export const ConnectingPage = ({ label, color, headerHeight, testID }: ConnectingPageProps) => (
  <Layout headerHeight={headerHeight} testID={testID}>
    <Box
      flex={1}
      alignItems="center"
      justifyContent="center"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
    >
      <LoaderDots size={20} variant={color} testID={`${testID}-loader`} />
    </Box>
  </Layout>
);
