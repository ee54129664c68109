import {
  type NavigationProp,
  type RouteProp,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { AutoCompleteAddressFormTemplate } from '@/components/AutoCompleteAddressFormTemplate';
import { QuestionPage } from '@/components/QuestionPage';
import { convertToAddressFormSchema } from '@/core/forms/address/addressShapes';
import { AddressSearchForm } from '@/core/forms/addressEntry/AddressSearchForm';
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

/** Completes what was found. */
export function ConfirmPermanentCardAddressManual({ route }: ManualProps) {
  const navigation = useStack();
  const dispatch = useAppDispatch();
  return (
    <AutoCompleteAddressFormTemplate
      header={templateTs1('permanentCardConfirmSearchHeader')}
      initialFormState={route.params.address}
      onContinue={(address) => {
        dispatch(updateMailingAddress(address));
        navigation.dispatch(StackActions.popTo('ConfirmPermanentCardAddress'));
      }}
      testID="confirm-permanent-address-manual-screen"
    />
  );
}
