import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isIOS } from '@/platform/os';
import './strings';

/** As many letters as there is room for on the check. */
const MAX_LENGTH = 45;

/** Asks for the name that is printed on the check. */
export function MailACheckNameForm({ onContinue }: { onContinue: (name: string) => void }) {
  const [name, setName] = useState('');
  const isFull = name.length >= MAX_LENGTH;
  const canContinue = name.trim() !== '';
  const goOn = () => onContinue(name);
  return (
    <QuestionPage
      title={templateTs1('mailACheckNameTitle')}
      footer={
        <Button
          color="productCash"
          disabled={!canContinue}
          onPress={goOn}
          analytics={['MailACheckNameContinueButton']}
          testID="mail-a-check-name-continue"
        >
          {templateTs1('continue')}
        </Button>
      }
      testID="mail-a-check-name-screen"
    >
      <TextInput
        label={templateTs1('mailACheckRecipientName')}
        value={name}
        onChangeText={setName}
        onEnterKeyPress={() => canContinue && goOn()}
        autoFocusWithDelay
        autoComplete="off"
        autoCorrect={false}
        autoCapitalize="words"
        // Printers of checks know no other letters.
        keyboardType={isIOS() ? 'ascii-capable' : 'visible-password'}
        maxLength={MAX_LENGTH}
        rightNode="CharacterCounter"
        isError={isFull}
        tooltip={
          isFull
            ? templateTs1('mailACheckMemoCharacterLimit', { maxLength: `${MAX_LENGTH}` })
            : templateTs1('mailACheckNameSubtext')
        }
        product="Cash"
        testID="mail-a-check-name"
      />
    </QuestionPage>
  );
}
