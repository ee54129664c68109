import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { OTPVerificationForm } from '@/components/codeEntry/OTPVerificationForm';
import { QuestionPage } from '@/components/QuestionPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { StepUpFrame } from '@/core/layout/StepUpFrame';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import { WebLink } from '../disclosures/disclosureLinks';
import { GlobalTransferReviewTransferDisclosures } from '../disclosures/disclosures';
import type { GlobalTransferNavigation, StartedTransfer } from '../routes';
import { useSendingPocket } from '../useSendingPocket';
import { useTransferHeader } from '../useTransferHeader';
import { useToldAccount } from '../useUpdateTransfer';
import { TransferSummary } from './TransferSummary';
import { useSendAbroad } from './useSendAbroad';
import '../strings';

const TEST_ID = 'global-transfer-review';

/** The last look: who gets how much, when, and what leaves the account. */
export function GlobalTransferReviewTransferScreen({
  route: { params },
}: StaticScreenProps<StartedTransfer>) {
  const transfer = { ...params, account: useToldAccount(params) };
  const { popTo } = useNavigation<GlobalTransferNavigation>();
  const { pocket, hasFailed } = useSendingPocket();
  const { send, isBusy, isMade, code } = useSendAbroad(transfer, pocket?.id);
  const { send_amount } = transfer.offer;
  useTransferHeader(transfer.destination);
  return (
    <QuestionPage
      title={templateTs1('globalTransferReviewTitle')}
      footer={
        <Box gap="s">
          <GlobalTransferReviewTransferTOS />
          <CarefulButton
            color="productCash"
            disabled={!pocket || isMade}
            loading={isBusy}
            onPress={send}
            analytics={['GlobalTransferReviewSendButton']}
            testID={`${TEST_ID}-send-button`}
          >
            {templateTs1('globalTransferReviewSendButton', {
              total: toCurrencyFormat(send_amount.total.value),
            })}
          </CarefulButton>
        </Box>
      }
      testID={`${TEST_ID}-screen`}
    >
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('globalTransferPocketFailedTitle')}
          testID={`${TEST_ID}-load-failed`}
        />
      ) : null}
      <TransferSummary
        transfer={transfer}
        pocketName={getAccountDisplayName(pocket)}
        onOtherAccount={() =>
          // Where it was typed, if it was, so that no page is left with the wrong one.
          popTo('GlobalTransferAccountDepositFieldsIntakeScreen', {
            ...params,
            isCorrection: true,
          })
        }
      />
      <Box paddingHorizontal="s" marginTop="l">
        <GlobalTransferReviewTransferDisclosures transfer={transfer} />
      </Box>
      {code ? (
        <StepUpFrame
          title={templateTs1('globalTransferCodeTitle')}
          onClose={isBusy ? () => {} : code.close}
          testID="global-transfer-step-up"
        >
          <OTPVerificationForm
            headerText={templateTs1('globalTransferCodeHeader')}
            subHeaderText={templateTs1('globalTransferCodeSubheader', {
              total: toCurrencyFormat(send_amount.total.value),
            })}
            buttonText={templateTs1('globalTransferCodeButton')}
            buttonAnalytics={['GlobalTransferReviewCodeButton']}
            onSubmit={code.submit}
            onResendOTPCode={code.resend}
            isResendDisabled={isBusy}
            isLoading={isBusy}
            isDisabled={isMade}
            apiErrorText={code.error}
            resetApiErrorText={code.clearError}
          />
        </StepUpFrame>
      ) : null}
    </QuestionPage>
  );
}

const TOS = 'global-transfer-confirmation-tos';

const GlobalTransferReviewTransferTOS = () => (
  <Text variant="title-xs-regular" color="contentTertiary" textAlign="center" testID={TOS}>
    {templateTs1('globalTransferConfirmationTosOne')}
    <WebLink
      url={config.GLOBAL_TRANSFER_REMVIRA_TERMS_AND_CONDITIONS_URL}
      text={templateTs1('globalTransferConfirmationTosTwo')}
      testID={TOS}
    />
    {templateTs1('globalTransferConfirmationTosThree')}
    <WebLink
      url={config.GLOBAL_TRANSFER_REMVIRA_PRIVACY_NOTICE_URL}
      text={templateTs1('globalTransferConfirmationTosFour')}
      testID={TOS}
    />
    {templateTs1('globalTransferConfirmationTosFive')}
  </Text>
);
