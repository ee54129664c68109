import { StackActions, useNavigation } from '@react-navigation/native';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSpendingInsightsFTUXControl } from '@/domain/creditCard/useSpendingInsightsFTUXControl';
import { SpendInsightsFTUXHeaderAnimation } from './SpendInsightsFTUXHeaderAnimation';
import './strings';

/** Tells a card holder once what the spending insights are for. */
export function CreditCardSpendingInsightsFTUXScreen() {
  const { dispatch } = useNavigation();
  const { markAsSeen } = useSpendingInsightsFTUXControl();
  const goOn = () => {
    markAsSeen();
    dispatch(StackActions.replace('CreditCardSpendingInsights'));
  };
  return (
    <ScrollLayout
      withoutGutter
      footer={
        <Button
          color="productCreditCard"
          onPress={goOn}
          analytics={['CreditCardSpendingInsightsFTUX']}
          testID="spending-insights-ftux-button"
        >
          {templateTs1('gotIt')}
        </Button>
      }
      testID="spending-insights-ftux"
    >
      {useIsEnlarged() ? null : <SpendInsightsFTUXHeaderAnimation />}
      <CopyHeader
        title={templateTs1('creditCardSpendingInsightsFTUXHeader')}
        subtitle={templateTs1('creditCardSpendingInsightsFTUXSubtitle')}
        titleVariant="title-l-bold-corvel"
        paddingHorizontal="xl"
        alignCenter
      />
    </ScrollLayout>
  );
}
