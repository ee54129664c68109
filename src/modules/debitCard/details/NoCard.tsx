import { useNavigation } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import '@/core/strings/commonStrings';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** Where a card would be, for customers who don't even wait for one. */
export const NoCard = () => {
  const { navigate } = useNavigation();
  const params = { origin: 'CARD_DETAILS', productType: 'DDA' } as const;
  return (
    <Card testID="card-details-none">
      <ListMessage
        title={templateTs1('cardDetailsCardlessTitle')}
        text={templateTs1('cardDetailsCardlessText')}
        buttonText={templateTs1('contactSupport')}
        onPress={() => navigate('Profile', { screen: 'SupportChat', params })}
        analytics={['CardDetailsContactSupport']}
        testID="card-details-none-message"
      />
    </Card>
  );
};
