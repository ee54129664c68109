import type { StaticScreenProps } from '@react-navigation/native';
import { Text } from 'vantu-ui/atoms/Text';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { FactCell } from '@/components/FactCell';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayAutosaveAmount } from '@/domain/banking/endpoints';
import { formatPayAutosaveAmount } from '@/domain/banking/pockets/payAutosaveAmounts';
import './strings';
import { useConfirmedExit } from './useConfirmedExit';
import { useTurnOnAutosave } from './useTurnOnAutosave';

/** Shows what is about to be turned on, and turns it on. */
export function PaycheckAutosaveReviewScreen({ route }: StaticScreenProps<PayAutosaveAmount>) {
  const { amount_type, amount } = route.params;
  const { turnOn, isBusy, isChange } = useTurnOnAutosave(route.params);
  useConfirmedExit(true);
  const rows = [
    ['paycheckAutosaveReviewAmount', formatPayAutosaveAmount(amount, amount_type)],
    ['paycheckAutosaveReviewTo', templateTs1('paycheckAutosaveReviewPocket')],
    ['paycheckAutosaveReviewStart', templateTs1('paycheckAutosaveReviewNextPaycheck')],
  ] as const;
  return (
    <QuestionPage
      title={templateTs1('paycheckAutosaveReviewHeader')}
      footer={
        <CarefulButton
          color="productSavings"
          loading={isBusy}
          onPress={turnOn}
          analytics={['PaycheckAutosaveTurnOn']}
          testID="paycheck-autosave-turn-on"
        >
          {templateTs1(isChange ? 'paycheckAutosaveChange' : 'paycheckAutosaveTurnOn')}
        </CarefulButton>
      }
      testID="paycheck-autosave-review-screen"
    >
      <Card testID="paycheck-autosave-review">
        {rows.map(([label, value], index) => (
          <FactCell
            key={label}
            label={templateTs1(label)}
            value={value}
            isLast={index === rows.length - 1}
            testID={`paycheck-autosave-review-${index}`}
          />
        ))}
      </Card>
      <Text variant="body-s-regular" color="contentSecondary" paddingHorizontal="s">
        {templateTs1('paycheckAutosaveReviewText')}
      </Text>
    </QuestionPage>
  );
}
