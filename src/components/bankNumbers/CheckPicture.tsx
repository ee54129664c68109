import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/core/forms/inputs/strings';
import './strings';

/** A check on which the two numbers stand out. */
export const CheckPicture = ({ testID }: { testID: string }) => (
  <Box
    role="img"
    aria-label={templateTs1('financialDeviceCheckPicture')}
    accessible
    alignSelf="center"
    width="100%"
    maxWidth={334}
    height={164}
    marginTop="l"
    padding="m"
    borderRadius={12}
    borderWidth={1}
    borderColor="borderPrimary"
    backgroundColor="backgroundSecondary"
    justifyContent="space-between"
    testID={testID}
  >
    <Box flexDirection="row" justifyContent="space-between">
      <Line width="40%" />
      <Line width="18%" />
    </Box>
    <Line width="100%" />
    <Line width="64%" />
    <Box flexDirection="row" gap="m">
      <PrintedNumber label={templateTs1('routingNumberPlaceholder')} digits="021000089" />
      <PrintedNumber label={templateTs1('accountNumberPlaceholder')} digits="000123456" />
    </Box>
  </Box>
);

const Line = ({ width }: { width: `${number}%` }) => (
  <Box width={width} height={4} borderRadius={2} backgroundColor="borderPrimary" />
);

const PrintedNumber = ({ label, digits }: { label: string; digits: string }) => (
  <Box>
    <Text variant="title-xs-medium" letterSpacing={1}>
      {digits}
    </Text>
    <Text variant="title-xs-regular" color="contentSecondary">
      {label}
    </Text>
  </Box>
);
