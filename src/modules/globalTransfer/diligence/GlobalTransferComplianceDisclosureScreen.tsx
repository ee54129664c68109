import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

const SECTIONS = [
  ['EstimatedDeliveryTitle', 'EstimatedDeliveryText'],
  ['ExchangeRateTitle', 'ExchangeRateTextOne', 'ExchangeRateTextTwo'],
  ['ReceiveAmountTitle', 'ReceiveAmountText'],
  ['FeeTitle', 'FeeText'],
];
const textOf = (name: string) => templateTs1(`globalTransferDisclosure${name}`);

/** What the figures of an offer mean. */
export const GlobalTransferComplianceDisclosureScreen = () => (
  <ScrollLayout testID="global-transfer-compliance-disclosure-screen">
    <Box padding="s" gap="l" testID="global-transfer-compliance-disclosure-container">
      {SECTIONS.map(([title = '', ...texts]) => (
        <Box key={title} gap="xs">
          <Text variant="title-m-bold" accessibilityRole="header">
            {textOf(title)}
          </Text>
          {texts.map((text) => (
            <Text key={text} variant="body-s-regular" color="contentSecondary">
              {textOf(text)}
            </Text>
          ))}
        </Box>
      ))}
    </Box>
  </ScrollLayout>
);
