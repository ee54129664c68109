import {
  type NavigationProp,
  type RouteProp,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { convertToAddressFormSchema, type FormAddress } from '@/core/forms/address/addressShapes';
import {
  AddressCheckDialogs,
  AddressCheckFailure,
} from '@/core/forms/addressEntry/AddressConfirmation';
import { AddressFormBase, AddressSubmitButton } from '@/core/forms/addressEntry/AddressFormBase';
import { AddressSearchForm } from '@/core/forms/addressEntry/AddressSearchForm';
import { useAddressForm } from '@/core/forms/addressEntry/useAddressForm';
import { useConfirmAddress } from '@/core/forms/addressEntry/useConfirmAddress';
import { useDefaultMailingAddressValidation } from '@/core/forms/addressVerification/useAddressValidation';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { updateMailingAddress } from '@/domain/banking/bankingSlice';
import { ConfirmAddressForm } from './ConfirmAddressForm';
import type { ConfirmPermanentCardRoutes } from './routes';
import { useOrderPermanentCard } from './useOrderPermanentCard';
import './strings';

const useStack = () => useNavigation<NavigationProp<ConfirmPermanentCardRoutes>>();

/** Orders the card to an address that the customer has looked at. */
export function ConfirmPermanentCardAddress() {
  const { navigate } = useStack();
  const { address, addressOnFile, order } = useOrderPermanentCard();
  return (
    <ConfirmAddressForm
      sectionTitle={templateTs1('permanentCardConfirmHeader')}
      verifiedAddress={address}
      originalAddress={addressOnFile}
      isContinueDisabled={!address}
      handleContinue={order}
      continueAnalytics={['PermanentCardOrderButton']}
      handleDifferentAddress={() => navigate('ConfirmPermanentCardAddressSearch')}
      handleDifferentAddressLabel={templateTs1('permanentCardDifferentAddress')}
      handleDifferentAddressAnalytics={['PermanentCardDifferentAddressButton']}
      testID="permanent-card"
    />
  );
}

export function ConfirmPermanentCardAddressSearch() {
  const { goBack, navigate } = useStack();
  return (
    <QuestionPage
      title={templateTs1('editHomeAddressHeader')}
      footer={
        <Button
          color="productCash"
          analytics={['PermanentCardAddressConfirmContinueButton']}
          onPress={goBack}
          testID="permanent-card-address-confirm-continue-button"
        >
          {templateTs1('continue')}
        </Button>
      }
      testID="permanent-card-address-search-screen"
      titleTestID="address-search"
    >
      <AddressSearchForm
        label={templateTs1('mailACheckRecipientAddress')}
        helperText={templateTs1('permanentCardSearchSubheader')}
        autoFocus
        product="Cash"
        onContinue={(address) =>
          navigate('ConfirmPermanentCardAddressManual', {
            address: convertToAddressFormSchema(address),
          })
        }
        testID="address-search"
      />
    </QuestionPage>
  );
}

interface ManualProps {
  route: RouteProp<ConfirmPermanentCardRoutes, 'ConfirmPermanentCardAddressManual'>;
}

const MANUAL_TEST_ID = 'confirm-permanent-address-manual-screen';

/** Completes what was found, and has it checked: a card in the wrong mailbox is a lost one. */
export function ConfirmPermanentCardAddressManual({ route }: ManualProps) {
  const navigation = useStack();
  const dispatch = useAppDispatch();
  const form = useAddressForm({
    initialFormState: route.params.address,
    allowPOBoxes: true,
    startsWithFirstState: false,
  });
  const [verify] = useProfileCommandVerifyAddressMutation();
  const validation = useDefaultMailingAddressValidation({
    request: (body) => verify({ ...body, address_type: 'MAILING' }).unwrap(),
  });
  const { submit, failure, offer, confirmEntered } = useConfirmAddress({
    validation,
    onConfirm(address: FormAddress) {
      dispatch(updateMailingAddress(address));
      navigation.dispatch(StackActions.popTo('ConfirmPermanentCardAddress'));
    },
  });
  return (
    <>
      <QuestionPage
        title={templateTs1('permanentCardConfirmSearchHeader')}
        footer={
          <AddressSubmitButton
            form={form}
            allowInitialValue
            buttonText={templateTs1('continue')}
            buttonColor="productCash"
            onSubmit={submit}
            testID={MANUAL_TEST_ID}
          />
        }
        testID={MANUAL_TEST_ID}
      >
        <AddressFormBase form={form} product="Cash" testID={MANUAL_TEST_ID} />
        <AddressCheckFailure failure={failure} testID={MANUAL_TEST_ID} />
      </QuestionPage>
      <AddressCheckDialogs
        validation={validation}
        allowOriginalAddress
        confirmEntered={confirmEntered}
        offer={offer}
        product="Cash"
        testID={MANUAL_TEST_ID}
      />
    </>
  );
}
