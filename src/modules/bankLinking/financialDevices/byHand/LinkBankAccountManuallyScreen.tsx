import { type RouteProp, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import {
  AccountNumberControllerTextInput,
  RoutingNumberControllerTextInput,
} from '@/core/forms/inputs/bankNumberInputs';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';
import type { FinancialDevicesRoutes } from '../../routes';
import { ErrorDialog } from './ErrorDialog';
import { useLinkManually } from './useLinkManually';
import '../strings';

interface LinkBankAccountManuallyScreenProps {
  route: RouteProp<FinancialDevicesRoutes, 'FinancialDevicesLinkBankAccountManually'>;
}

const testID = 'add-device-bank-account-manually';

/** Adds an account by its numbers, for banks that can't be signed in to. */
export function LinkBankAccountManuallyScreen({ route }: LinkBankAccountManuallyScreenProps) {
  const { navigate } = useNavigation();
  const { analyticsContext, buttonColor, product } = useAppSelector(
    selectFinancialDevicesProductConfiguration,
  );
  const { form, submit, failure } = useLinkManually(route.params?.openedFromSheet);
  const { control, formState } = form;
  const { accountNumber, routingNumber } = formState.errors;
  return (
    <QuestionPage
      title={templateTs1('financialDeviceLinkBankManuallyTitle')}
      subtitle={templateTs1('financialDeviceLinkBankManuallySubtitle')}
      footer={
        <Button
          color={buttonColor}
          disabled={!formState.isValid}
          loading={formState.isSubmitting}
          onPress={submit}
          analytics={['AddFinancialDeviceBankAccountManually', { context: analyticsContext }]}
          testID={`${testID}-button`}
        >
          {templateTs1('financialDeviceLinkBankManuallyButton')}
        </Button>
      }
      testID={`${testID}-layout`}
    >
      <Box gap="m">
        <RoutingNumberControllerTextInput
          control={control}
          name="routingNumber"
          product={product}
          autoFocusWithDelay
          tooltip={routingNumber && templateTs1('financialDeviceRoutingNumberError')}
          testID={testID}
        />
        <AccountNumberControllerTextInput
          control={control}
          name="accountNumber"
          product={product}
          tooltip={accountNumber && templateTs1('financialDeviceAccountNumberError')}
          onEnterKeyPress={submit}
          testID={testID}
        />
        <Box paddingHorizontal="s" alignItems="flex-start">
          <Link
            label={templateTs1('financialDeviceLinkBankManuallyInfoLink')}
            product={product}
            onPress={() =>
              navigate('FinancialDevices', {
                screen: 'FinancialDevicesLinkBankAccountManuallyInfo',
              })
            }
            testID={`${testID}-info`}
          />
        </Box>
      </Box>
      <ErrorDialog
        visible={failure.isVisible}
        title={failure.headerText}
        body={failure.subheaderText}
        onClosePress={failure.close}
      />
    </QuestionPage>
  );
}
