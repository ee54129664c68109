import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Who carries the transfer out, and where to turn about it. */
export const TransactionDetailsScreenDisclosure = () => (
  <Text variant="title-xs-regular" color="contentTertiary" marginHorizontal="s" marginBottom="l">
    <InlineLink
      accessibilityRole="link"
      color="contentLink"
      underline={false}
      onPress={() => openUrlInBrowser(config.GLOBAL_TRANSFER_REMVIRA_HELP_CENTER_WEBSITE)}
      analytics={['GlobalTransferHelpCenterLink']}
      testID="global-transfer-help"
    >
      {templateTs1('globalTransferDetailsDisclaimerLink')}
    </InlineLink>
    {templateTs1('globalTransferDetailsDisclaimer')}
  </Text>
);
