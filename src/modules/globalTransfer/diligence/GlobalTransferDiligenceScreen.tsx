import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { Loaded } from '@/core/layout/Loaded';
import { baseLogger } from '@/core/logger/baseLogger';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetGlobalTransferDiligenceEnumerationsQuery } from '@/domain/globalTransfer/globalTransferApi';
import { ChoiceField } from '../ChoiceField';
import type { GlobalTransferNavigation, StartedTransfer } from '../routes';
import { useDraft, useKeepDraft } from '../transferDraft';
import { useTransferHeader } from '../useTransferHeader';
import { useUpdateTransfer } from '../useUpdateTransfer';
import '../strings';

const logger = baseLogger.extend('GlobalTransferDiligenceScreen');

/** The questions by the provider's short names for them. One that isn't here can't be asked. */
const QUESTIONS: Partial<Record<string, { id: string; label: string }>> = {
  OCCUPATION: { id: 'occupation', label: 'globalTransferDiligenceSenderOccupation' },
  RLTIONSHP_TO_RECIVR: {
    id: 'relation-to-receiver',
    label: 'globalTransferDiligenceRelationToReceiver',
  },
  PURPSE_OF_TRNSCTION: {
    id: 'purpose-of-transaction',
    label: 'globalTransferDiligencePurposeOfTransaction',
  },
  TYPICAL_USE_OF_RMV: {
    id: 'intended-use',
    label: 'globalTransferDiligenceReceiverIntendedUse',
  },
  SOURCE_OF_FUNDS: { id: 'source-of-funds', label: 'globalTransferDiligenceSourceOfFunds' },
};

/** What the law has the provider ask about the money. */
export function GlobalTransferDiligenceScreen({
  route: { params: transfer },
}: StaticScreenProps<StartedTransfer>) {
  const { navigate, replace } = useNavigation<GlobalTransferNavigation>();
  const { update, isUpdating } = useUpdateTransfer(logger);
  const draftKey = JSON.stringify(['diligence', transfer.destination.code, transfer.receiver]);
  const draft = useDraft<Partial<Record<string, string>>>(draftKey);
  const [answers, setAnswers] = useState(draft ?? {});
  useKeepDraft(draftKey, () => answers);
  const query = useGetGlobalTransferDiligenceEnumerationsQuery({
    global_transfer_id: transfer.globalTransferId,
  });
  useTransferHeader(transfer.destination);

  const questions = (query.currentData?.fields ?? []).flatMap(({ key, options }) => {
    const question = QUESTIONS[key];
    if (!question) return [];
    const answers = options.map(({ description, value = description }) => ({ description, value }));
    return { ...question, key, options: answers };
  });
  const asksNothing = query.currentData !== undefined && questions.length === 0;
  useLeadOn(asksNothing, () => replace('GlobalTransferFraudWarningScreen', transfer));
  const diligence = questions.flatMap(({ key }) => {
    const value = answers[key];
    return value ? { key, value } : [];
  });
  const goOn = () =>
    update(transfer, { receiver: { name: transfer.receiver }, diligence }, (id) =>
      navigate('GlobalTransferFraudWarningScreen', { ...transfer, globalTransferId: id }),
    );
  return (
    <QuestionPage
      title={templateTs1('globalTransferDiligenceTitle')}
      subtitle={templateTs1('globalTransferDiligenceSubtitle')}
      footer={
        <Button
          color="productCash"
          disabled={!query.currentData || diligence.length < questions.length}
          loading={isUpdating}
          onPress={() => void goOn()}
          analytics={['GlobalTransferDiligenceContinueButton']}
          testID="global-transfer-diligence-continue-button"
        >
          {templateTs1('continue')}
        </Button>
      }
      testID="global-transfer-diligence-screen"
    >
      <Loaded
        query={query}
        skeleton={<TransactionDetailsListSkeleton />}
        failedTitle={templateTs1('globalTransferFormFailedTitle')}
        failedTestID="global-transfer-diligence-load-failed"
      >
        {() => (
          <Box gap="s" testID="global-transfer-diligence-fields">
            {questions.map(({ id, key, label, options }) => (
              <ChoiceField
                key={key}
                label={templateTs1(label) ?? ''}
                options={options}
                value={answers[key]}
                onChoose={(value) => setAnswers({ ...answers, [key]: value })}
                sheetAnalytics={['GlobalTransferDueDiligenceSelectSheet']}
                analyticsOf={({ value, description }) => [
                  'GlobalTransferDueDiligenceSelectCell',
                  { selected: value === answers[key], description },
                ]}
                testID={`global-transfer-diligence-${id}-select-input`}
              />
            ))}
          </Box>
        )}
      </Loaded>
    </QuestionPage>
  );
}
