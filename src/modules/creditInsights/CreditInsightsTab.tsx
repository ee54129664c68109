import { Box } from 'vantu-ui/atoms/Box';

/** The credit score's page on the credit builder screen. */
export function CreditInsightsTab() {
  return <Box testID="credit-insights-tab" />;
}
