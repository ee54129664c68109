/*
 * Collects card details and a billing address and submits them through useAddCheckoutCard.
 * CheckoutCardForm holds what must outlast a single try, namely the attempt number and the typed
 * address, while OneCardForm holds the card fields and the request for one try. A refusal, or the
 * shopper's wish for another card, raises the attempt number, which remounts the inner form with
 * fresh fields.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { QuestionPage, type QuestionPageProps } from '@/components/QuestionPage';
import { CardFields } from '@/core/cardData/CardFields';
import { useCardFields } from '@/core/cardData/useCardFields';
import {
  convertToAddress,
  convertToAddressFormSchema,
  type FormAddress,
} from '@/core/forms/address/addressShapes';
import { AddressCollectionCell } from '@/core/forms/addressEntry/AddressCollectionCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { useWalletOnboardingBillingAddressValidation } from '@/domain/wallet/walletAddressValidation';
import { useAddCheckoutCard } from './useAddCheckoutCard';
import './strings';

/**
 * The callback types are taken from the hook's own options, so they can't drift apart from what it
 * expects.
 */
interface Props
  extends Pick<QuestionPageProps, 'backgroundColor'>,
    Pick<Parameters<typeof useAddCheckoutCard>[0], 'onAdded' | 'onAlreadyAdded'> {
  testID: string;
}

/** Takes the card with which a shopper pays in a partner's checkout. */
export function CheckoutCardForm(props: Props) {
  // The vault takes what was typed once: another card is for new fields.
  const [attempt, setAttempt] = useState(0);
  // Kept out here because the inner form loses its state on each new attempt; the shopper then
  // retypes the card but not the address.
  const [entered, onEnter] = useState<FormAddress>();
  // The attempt is the key: going from 0 to 1 makes React drop the old form with its fields and
  // mount a new one.
  return (
    <OneCardForm
      key={attempt}
      {...props}
      entered={entered}
      onEnter={onEnter}
      onAnotherCard={() => setAttempt(attempt + 1)}
    />
  );
}

interface OneCardFormProps extends Props {
  /** In place of the home address. */
  entered?: FormAddress;
  onEnter: (address: FormAddress) => void;
  /**
   * Reached in two ways: from the hook when the card is refused, and from the button that appears
   * once the request is late.
   */
  onAnotherCard: () => void;
}

function OneCardForm(props: OneCardFormProps) {
  // What remains in options is onAdded and onAlreadyAdded, which go straight to the hook.
  const { testID, backgroundColor, entered, onEnter, onAnotherCard, ...options } = props;
  const { fields, isComplete } = useCardFields();
  const { add, isAdding, isBankSlow, isLate } = useAddCheckoutCard({
    ...options,
    onRefused: onAnotherCard,
  });
  const { data: profile } = useGetProfileUser();
  const { validateMailingAddress } = useWalletOnboardingBillingAddressValidation();
  const home = profile?.home_address;
  // A typed address wins over the one in the profile. It is derived on each render and not copied
  // into state, so the home address appears as soon as the profile loads. Until there is either,
  // it is undefined and the button stays disabled.
  const address = entered ?? (home && convertToAddressFormSchema(home));
  // The live region is rendered even while it has no text, because screen readers announce changes
  // inside a region they already know. The offer of another card waits until isAdding is over, so
  // the form isn't replaced in the middle of a request. The address check in the press handler
  // repeats the disabled condition to narrow the type for convertToAddress.
  return (
    <QuestionPage
      title={templateTs1('checkoutCardTitle')}
      subtitle={templateTs1('checkoutCardText')}
      backgroundColor={backgroundColor}
      footer={
        <>
          <Box aria-live="polite">
            {isBankSlow ? (
              <Text variant="title-xs-regular" textAlign="center" marginBottom="m">
                {templateTs1('checkoutCardSlowText')}
              </Text>
            ) : null}
          </Box>
          <Button
            color={getProductButtonColor('Wallet')}
            disabled={!isComplete || !address}
            loading={isAdding}
            onPress={() => address && add(convertToAddress(address))}
            analytics={['WalletEcomAddCardButton']}
            testID={`${testID}-button`}
          >
            {templateTs1('checkoutCardButton')}
          </Button>
          {isLate && !isAdding ? (
            <Button
              variant="tertiary"
              color={getProductButtonColor('Wallet')}
              onPress={onAnotherCard}
              analytics={['WalletEcomAnotherCard']}
              testID={`${testID}-another`}
            >
              {templateTs1('checkoutAnotherCard')}
            </Button>
          ) : null}
        </>
      }
      testID={testID}
    >
      <Box gap="m">
        <CardFields
          service="HALDEN"
          {...fields}
          cvcErrorText={templateTs1('checkoutCardCvcErrorText')}
        />
        <AddressCollectionCell
          label={templateTs1('checkoutBillingAddress')}
          initialAddressValue={address}
          allowPOBoxes
          allowOriginalAddress
          validation={validateMailingAddress}
          onConfirm={onEnter}
          disabled={isAdding}
          product="Wallet"
          testID={`${testID}-address`}
        />
      </Box>
    </QuestionPage>
  );
}
