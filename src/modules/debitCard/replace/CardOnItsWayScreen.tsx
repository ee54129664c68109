import { useHeaderHeight } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export function CardOnItsWayScreen() {
  const navigation = useNavigation();
  return (
    <Confirmation
      headerHeight={useHeaderHeight()}
      icon="CardCard"
      title={templateTs1('cardOnItsWayTitle')}
      subtitle={templateTs1('cardOnItsWayText')}
      footer={
        <Button onPress={navigation.goBack} analytics={['CardOnItsWayDone']}>
          {templateTs1('done')}
        </Button>
      }
      testID="card-on-its-way"
    />
  );
}
