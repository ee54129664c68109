import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { ConfirmDialog } from '@/core/dialogs/ConfirmDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import { ConfirmationModal } from '../parts/ConfirmationModal';
import type { CreditCardSettingsRoutes } from '../settings/routes';
import { LinkMembershipForm } from './LinkMembershipForm';
import { useLinkMembership } from './useLinkMembership';
import './strings';

type Props = NativeStackScreenProps<CreditCardSettingsRoutes, 'CreditCardLinkGRVPlus'>;

const TEST_ID = 'credit-card-link-grv-plus';

/** Ties the partner's paid membership to the card, which then earns more. */
export function CreditCardLinkGRVPlusScreen({ navigation }: Props) {
  const { hasLinkedGrovaneAccount } = useCreditCardAccount();
  const { success, failure, ...membership } = useLinkMembership();
  return (
    <>
      {hasLinkedGrovaneAccount ? (
        <Confirmation
          icon="AccountLinkedAccounts"
          product="CreditCard"
          title={templateTs1('creditCardLinkGRVPlusLinkedTitle')}
          subtitle={templateTs1('creditCardLinkGRVPlusLinkedText')}
          testID={`${TEST_ID}-linked`}
        />
      ) : (
        <LinkMembershipForm {...membership} testID={TEST_ID} />
      )}
      <ConfirmationModal
        isVisible={success.isVisible}
        icon="AccountLinkedAccounts"
        title={templateTs1('creditCardLinkGRVPlusSuccessTitle')}
        subtitle={templateTs1('creditCardLinkGRVPlusSuccessText')}
        primaryButtonTitle={templateTs1('done')}
        primaryButtonOnPress={() => {
          success.close();
          navigation.goBack();
        }}
        testID={`${TEST_ID}-success`}
      />
      <ConfirmDialog
        visible={failure.isVisible}
        icon="GenericWarningCircle"
        product="CreditCard"
        title={failure.headerText ?? ''}
        body={failure.subheaderText}
        confirmButtonText={templateTs1('creditCardLinkGRVPlusErrorTryAgain')}
        onConfirmPress={() => {
          failure.close();
          membership.submit();
        }}
        confirmButtonAnalytics={['CreditCardLinkGRVPlusErrorDialogTryAgainButton']}
        cancelButtonText={templateTs1('close')}
        onCancelPress={failure.close}
        cancelButtonAnalytics={['CreditCardLinkGRVPlusErrorDialogCloseButton']}
        onCloseButton={failure.close}
        closeButtonAnalytics={['CreditCardLinkGRVPlusErrorDialogClose']}
        testID={`${TEST_ID}-error`}
      />
    </>
  );
}
