import { StackActions, type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import {
  selectDebitOCTFeePercentageConstant,
  selectDebitOCTMinimumFeeConstant,
  useGetConstantsQuery,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { toCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DebitOCTDetailRoutes } from './routes';
import './strings';

type Props = StaticScreenProps<DebitOCTDetailRoutes['DebitOCTAddDebitCardInfo']>;

/** Tells what a card of another bank is good for, before it is added. */
export function DebitOCTAddDebitCardInfo({ route }: Props) {
  const navigation = useNavigation();
  const { transferType } = route.params ?? {};
  useGetConstantsQuery();
  const fee = useAppSelector(selectDebitOCTFeePercentageConstant);
  const minimumFee = useAppSelector(selectDebitOCTMinimumFeeConstant);
  return (
    <Confirmation
      icon="CardCard"
      product="Cash"
      title={templateTs1('debitOCTAddDebitCardInfoHeader')}
      subtitle={
        fee
          ? templateTs1('debitOCTAddDebitCardInfoSubtitle', {
              feePercentageValue: `${fee}%`,
              leastFee: minimumFee
                ? templateTs1('debitOCTLeastFee', { minimumFee: toCurrencyFormat(minimumFee) })
                : '',
            })
          : templateTs1('debitOCTAddDebitCardInfoFallbackSubtitle')
      }
      footer={
        <Button
          color="productCash"
          onPress={() =>
            // Once the card is there, nobody needs this page again.
            navigation.getParent()?.dispatch(
              StackActions.replace('DebitCard', {
                screen: 'AddDebitCardScreen',
                params: { role: 'BOTH', isDebitOCT: true, transferType },
              }),
            )
          }
          analytics={['AddDebitCardInfoContinueButton']}
          testID="add-debit-card-info-continue-button"
        >
          {templateTs1('debitOCTAddDebitCardInfoContinueButton')}
        </Button>
      }
      testID="add-debit-card-info-screen"
    />
  );
}
