import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditBuilderDetailRoutes } from '../routes';
import './strings';

type Props = StaticScreenProps<CreditBuilderDetailRoutes['CreditBuilderCustomErrorScreen']>;

/** Says what the back end says of a request that failed, and leads home. */
export function CreditBuilderCustomErrorScreen({ route: { params } }: Props) {
  const { navigate } = useNavigation();
  const { errorTitle, errorMessage } = params ?? {};
  const goHome = () =>
    navigate('Landing', { screen: 'HomeTab', params: { screen: 'Balance' } }, { pop: true });
  return (
    <Confirmation
      icon="AccountSupport"
      product="CreditBuilder"
      title={errorTitle || templateTs1('creditBuilderErrorTitle')}
      subtitle={errorMessage || templateTs1('creditBuilderErrorMessage')}
      footer={
        <Button
          color={getProductButtonColor('CreditBuilder')}
          onPress={goHome}
          analytics={['CreditInsightEnrollError']}
          testID="credit-insights-error-button"
        >
          {templateTs1('okUpperCase')}
        </Button>
      }
      testID="credit-builder-custom-error-screen"
    />
  );
}
