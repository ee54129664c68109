import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import { RECIPIENT_MESSAGE_MAX_LENGTH } from '@/domain/banking/commands/bankingCommands';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { isVantuToVantuReversal } from '@/domain/transactions/transactionKinds';
import { useReplyToPaymentMutation } from './transactionCommands';
import './strings';

/** The reply to a payment between two people, with the request that sends it. */
export function RecipientReply({ transaction }: { transaction: BankingTransactionDetails }) {
  const [sendReply, request] = useReplyToPaymentMutation();
  const runAlone = useOneAtATime();
  const { vantu_to_vantu_details: payment, is_debit, type } = transaction;
  if (!payment || type !== 'PostedTransaction' || isVantuToVantuReversal(transaction)) return null;

  const reply =
    payment.recipient_message ?? (request.isSuccess ? request.originalArgs?.message : undefined);
  if (is_debit && !reply) return null;

  const send = (message: string) =>
    runAlone(() => sendReply({ transaction, paymentId: payment.vantu_to_vantu_id, message }));
  return (
    <Box marginBottom="l" gap="xs" aria-live="polite">
      <SendRecipientMessage
        counterPartyFirstName={
          payment.counter_party_first_name ?? payment.counter_party_full_name ?? ''
        }
        recipientMessage={reply}
        isDebit={is_debit}
        isLoading={request.isLoading}
        onSubmit={send}
        testID="recipient-message"
      />
      {request.isError && !reply ? (
        <Text variant="title-xs-regular" color="accentE" marginHorizontal="s">
          {explainFailure(request.error)?.subheaderText ??
            templateTs1('transactionDetailsRecipientMessageFailed')}
        </Text>
      ) : null}
    </Box>
  );
}

interface SendRecipientMessageProps {
  counterPartyFirstName: string;
  recipientMessage: string | undefined;
  /** The customer is the one who paid. */
  isDebit: boolean;
  isLoading: boolean;
  onSubmit: (message: string) => void;
  testID: string;
}

const LINE = { icon: 'AccountSupport', iconColor: 'productCashPrimary', product: 'Cash' } as const;
const BUTTON_SIDE = 48;

/** Where the recipient of a payment answers once, and both read the answer. */
function SendRecipientMessage(props: SendRecipientMessageProps) {
  const {
    counterPartyFirstName: firstName,
    recipientMessage,
    isDebit,
    isLoading,
    testID,
    onSubmit,
  } = props;
  const [typed, setTyped] = useState('');
  if (recipientMessage) {
    const key = isDebit ? 'recipientReactionRecipientText' : 'recipientReactionSenderText';
    return (
      <SearchBar
        {...LINE}
        value={templateTs1(key, { firstName })}
        highLightedText={` "${recipientMessage}"`}
        testID={testID}
      />
    );
  }
  if (isDebit) return null;

  const message = typed.trim();
  const canSend = message !== '' && !isLoading;
  const send = () => canSend && onSubmit(message);
  return (
    <Box flexDirection="row" gap="xs">
      <Box flex={1}>
        <SearchBar
          {...LINE}
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={send}
          maxLength={RECIPIENT_MESSAGE_MAX_LENGTH}
          placeholder={templateTs1('transactionDetailsRecipientMessageInputPlaceholder')}
          accessibilityLabel={templateTs1('transactionDetailsRecipientMessageLabel', { firstName })}
          testID={testID}
        />
      </Box>
      <IconButton
        icon="GenericUpArrow"
        iconSize="l"
        iconColor={message ? 'contentPrimary' : 'contentDisabled'}
        width={BUTTON_SIDE}
        height={BUTTON_SIDE}
        borderRadius={12}
        borderColor="borderPrimary"
        backgroundColor="backgroundSecondary"
        disabled={!canSend}
        onPress={send}
        accessibilityLabel={templateTs1('transactionDetailsRecipientMessageSend')}
        analytics={['SendRecipientMessage']}
        testID={`${testID}-send`}
      />
    </Box>
  );
}
