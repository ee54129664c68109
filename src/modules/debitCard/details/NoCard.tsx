import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { config } from '@/core/settings/config';
import '@/core/strings/commonStrings';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** Where a card would be, for customers who don't even wait for one. */
export const NoCard = () => (
  <Card testID="card-details-none">
    <ListMessage
      title={templateTs1('cardDetailsCardlessTitle')}
      text={templateTs1('cardDetailsCardlessText')}
      buttonText={templateTs1('contactSupport')}
      onPress={() => openUrlInBrowser(config.VANTU_SUPPORT_URL)}
      analytics={['CardDetailsContactSupport']}
      testID="card-details-none-message"
    />
  </Card>
);
