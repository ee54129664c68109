import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import '@/core/strings/commonStrings';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUnactivatedCard } from '@/domain/banking/debitCardSelectors';
import '../strings';

/** Where a card would be, for customers who wait for one, or have none to wait for. */
export function NoCard() {
  const isNewCardOrdered = useAppSelector(selectUnactivatedCard) !== undefined;
  const activate = useOpenRoute('CardActivation', { screen: 'ActivateCard' });
  return (
    <Card testID="card-details-none">
      {isNewCardOrdered ? (
        <ListMessage
          title={templateTs1('cardDetailsNoCardTitle')}
          text={templateTs1('cardDetailsNoCardText')}
          buttonText={activate && templateTs1('cardDetailsActivate')}
          onPress={activate}
          analytics={['CardDetailsActivate']}
          testID="card-details-none-message"
        />
      ) : (
        <ListMessage
          title={templateTs1('cardDetailsCardlessTitle')}
          text={templateTs1('cardDetailsCardlessText')}
          buttonText={templateTs1('contactSupport')}
          onPress={() => openUrlInBrowser(config.VANTU_SUPPORT_URL)}
          analytics={['CardDetailsContactSupport']}
          testID="card-details-none-message"
        />
      )}
    </Card>
  );
}
