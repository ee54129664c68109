import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import { templateTs1 } from '@/core/strings/templateTs1';
import { RECIPIENT_MESSAGE_MAX_LENGTH } from '@/domain/banking/commands/transactionCommandTypes';
import './strings';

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
export function SendRecipientMessage(props: SendRecipientMessageProps) {
  const { counterPartyFirstName: firstName, recipientMessage, isDebit, isLoading, testID } = props;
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
  const send = () => canSend && props.onSubmit(message);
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
