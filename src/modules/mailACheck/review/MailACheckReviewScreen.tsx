import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { TextInputTooltip } from 'vantu-ui/molecules/textInput/TextInputTooltip';
import { QuestionPage } from '@/components/QuestionPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MailACheckRoutes } from '../routes';
import { CheckCard } from './CheckCard';
import { CostsCard } from './CostsCard';
import { useReview } from './useReview';
import '../strings';

const MEMO_MAX_LENGTH = 45;

/** The check as it will be printed, and what it costs: nothing is sent before the customer says so. */
export function MailACheckReviewScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<MailACheckRoutes>>();
  const {
    check,
    isMissing,
    refusal,
    memo,
    isBusy,
    canSend,
    send,
    hasFailed,
    hasFeeFailed,
    pocket,
    fee,
    setMemo,
  } = useReview();
  useEffect(() => {
    // What was entered doesn't outlive a reload of the page.
    if (isMissing) navigation.replace('MailACheckAmountV2');
  }, [navigation, isMissing]);
  if (!check) return null;
  return (
    <QuestionPage
      title={templateTs1('mailACheckReviewTitle')}
      subtitle={templateTs1('mailACheckReviewSubtitle')}
      footer={
        <CarefulButton
          color="productCash"
          disabled={!canSend}
          loading={isBusy}
          onPress={send}
          analytics={['MailACheckSendButton']}
          testID="mail-a-check-send"
        >
          {templateTs1('mailACheckSendButton', { amount: toCurrencyFormat(check.amount) })}
        </CarefulButton>
      }
      testID="mail-a-check-review"
    >
      <CheckCard
        check={check}
        onEditAmount={() => navigation.navigate('MailACheckAmountV2', { isEdit: true })}
        onEditName={() => navigation.navigate('MailACheckEditName')}
        onEditAddress={() => navigation.navigate('MailACheckAddressManual', { isEdit: true })}
      />
      {hasFailed || hasFeeFailed ? (
        <LoadFailedCard
          title={templateTs1('mailACheckCostsFailedTitle')}
          testID="mail-a-check-costs-failed"
        />
      ) : (
        <CostsCard amount={check.amount} pocket={pocket} fee={fee} />
      )}
      {refusal ? (
        <TextInputTooltip isError tooltip={refusal} testID="mail-a-check-refusal" />
      ) : null}
      <TextInput
        label={templateTs1('mailACheckMemo')}
        value={memo}
        onChangeText={setMemo}
        maxLength={MEMO_MAX_LENGTH}
        rightNode="CharacterCounter"
        editable={!isBusy}
        tooltip={templateTs1('mailACheckMemoHint')}
        product="Cash"
        testID="mail-a-check-memo"
      />
    </QuestionPage>
  );
}
