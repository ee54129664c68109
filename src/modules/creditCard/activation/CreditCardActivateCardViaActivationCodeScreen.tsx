import { HeaderHeightContext } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import { HEADER_HEIGHT, NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { OTPInput } from '@/core/forms/otp/OTPInput';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useActivateCreditCardByCodeMutation } from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { ActivateCardPage } from './ActivateCardPage';
import './strings';
import './titles';

const TEST_ID = 'credit-card-activate-via-code';
const CODE_LENGTH = 6;

/** The same by the code in the letter that the card came with. */
export function CreditCardActivateCardViaActivationCodeScreen() {
  const navigation = useNavigation();
  const { top } = useSafeInsets();
  const [code, setCode] = useState('');
  const [isRefused, setIsRefused] = useState(false);
  const accountId = useCreditCardAccountId();
  const [activate] = useActivateCreditCardByCodeMutation();
  const submit = async (card_id: string) => {
    if (!accountId) throw new Error('No account id found');
    try {
      await activate({ account_id: accountId, card_id, activation_code: code }).unwrap();
    } catch (error) {
      // What may be right stays.
      if (!isReplyLost(error) && !isNotSent(error)) {
        setCode('');
        setIsRefused(true);
      }
      throw error;
    }
  };
  return (
    <Box flex={1}>
      <NavigationHeader
        title={templateTs1('creditCardActivateScreenTitle')}
        headerRight={createNavigationCloseButton({ navigation, navigationAction: 'go-back' })}
      />
      <HeaderHeightContext value={HEADER_HEIGHT + top}>
        <ActivateCardPage
          title={templateTs1('creditCardActivateByCodeTitle')}
          subtitle={templateTs1('creditCardActivateByCodeSubtitle')}
          refusedText={templateTs1('creditCardActivateByCodeErrorSubheader')}
          canSubmit={code.length === CODE_LENGTH}
          submit={submit}
          testID={TEST_ID}
        >
          <Box paddingHorizontal="s">
            <OTPInput
              passcodeLength={CODE_LENGTH}
              value={code}
              onChangeText={(text) => {
                setCode(text);
                setIsRefused(false);
              }}
              isError={isRefused}
              product="CreditCard"
              testID={`${TEST_ID}-field`}
            />
          </Box>
        </ActivateCardPage>
      </HeaderHeightContext>
    </Box>
  );
}
