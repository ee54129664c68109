import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { readTypedAmount, typeValue } from 'vantu-ui/molecules/currency/typedAmount';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { useAutopayAgreement } from '@/components/autopay/useAutopayAgreement';
import { QuestionPage } from '@/components/QuestionPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { AmountTextInput } from '@/core/forms/inputs/AmountTextInput';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { useAccountLists } from '@/domain/transfers/accounts/useAccountLists';
import { LoadedAccount } from '../LoadedAccount';
import type { CreditBuilderDetailRoutes } from '../routes';
import { useCreditBuilderAutopay } from './useCreditBuilderAutopay';
import './strings';

const TEST_ID = 'credit-builder-autopay-amount';

type Props = StaticScreenProps<CreditBuilderDetailRoutes['CreditBuilderAutopayAmount']>;

/** How much autopay takes each month. */
export const CreditBuilderAutopayAmountScreen = ({ route: { params } }: Props) => (
  <LoadedAccount pocketId={params.pocketId} testID={TEST_ID}>
    {(pocket) => <AmountForm pocket={pocket} amount={params.amount} />}
  </LoadedAccount>
);

type AmountFormProps = { pocket: CreditBuilderPocket; amount?: number };

function AmountForm({ pocket, amount }: AmountFormProps) {
  const [text, setText] = useState(typeValue(amount ?? 0));
  const { minimum_amount: least = 0, maximum_amount: most = Number.POSITIVE_INFINITY } =
    pocket.auto_pay_limits ?? {};
  const typed = readTypedAmount(text);
  const { save, canSave, isSaving } = useSaveAmount(pocket, typed);
  const isAllowed = typed > 0 && typed >= least && typed <= most;
  // Not every back end tells them.
  const limits = pocket.auto_pay_limits && {
    minimum: toCurrencyFormat(least),
    maximum: toCurrencyFormat(most),
  };
  const submit = () => {
    if (isAllowed && canSave) save();
  };
  return (
    <QuestionPage
      title={templateTs1('creditBuilderAutopayAmountTitle')}
      subtitle={limits && templateTs1('creditBuilderAutopayAmountText', limits)}
      footer={
        <Button
          color={getProductButtonColor('CreditBuilder')}
          disabled={!isAllowed || typed === pocket.auto_pay?.amount || !canSave}
          loading={isSaving}
          onPress={submit}
          analytics={['CreditBuilderAutopayAmountSave']}
          testID={`${TEST_ID}-save`}
        >
          {templateTs1('creditBuilderAutopayAmountSave')}
        </Button>
      }
      testID={TEST_ID}
    >
      <AmountTextInput
        label={templateTs1('creditBuilderAutopayAmountInput')}
        value={text}
        onChangeText={setText}
        onEnterKeyPress={submit}
        isError={text !== '' && !isAllowed}
        tooltip={
          text !== '' && !isAllowed && limits
            ? templateTs1('creditBuilderAutopayAmountOutside', limits)
            : undefined
        }
        product="CreditBuilder"
        testID={`${TEST_ID}-input`}
      />
    </QuestionPage>
  );
}

/** While autopay is on, another amount counts at once; else it waits until autopay is turned on. */
function useSaveAmount(pocket: CreditBuilderPocket, amount: number) {
  const navigation = useNavigation<NativeStackNavigationProp<CreditBuilderDetailRoutes>>();
  const { pocket_id: pocketId, auto_pay } = pocket;
  const leave = () => navigation.popTo('CreditBuilderAutopaySettings', { pocketId, amount });
  const autopay = useCreditBuilderAutopay(pocket, () => {
    if (navigation.isFocused()) leave();
  });
  const { agreement } = useAutopayAgreement();
  const userId = useAppSelector(selectUserId);
  useAccountLists({ skip: !auto_pay });
  const account = useAppSelector(
    selectTransferAccountById({ userId, accountId: auto_pay?.payment_source_id }),
  );
  return {
    save: () =>
      auto_pay && account && agreement ? autopay.payFrom({ account, agreement, amount }) : leave(),
    canSave: !auto_pay || (account !== undefined && agreement !== undefined),
    isSaving: autopay.isSaving,
  };
}
