import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { formatPhoneNumberForApi, toPhoneNumber } from '@/core/format/phone';
import { PhoneNumberControllerTextInput } from '@/core/forms/inputs/PhoneNumberControllerTextInput';
import { phoneNumberSchema } from '@/core/forms/schemas/personSchemas';
import { useLoader } from '@/core/loader/useLoader';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { isCustomerBuild } from '@/core/settings/environment';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation, WirelessRoutes } from '../routes';
import { CarrierField } from './CarrierField';
import { carrierSchema } from './carrierSchema';
import { EditCarrierBulletPlatter } from './EditCarrierBulletPlatter';
import { useSaveNumber } from './useSaveNumber';
import './strings';

const schema = v.object({ ...phoneNumberSchema.entries, ...carrierSchema.entries });

interface Props {
  navigation: WirelessNavigation;
  route: { params: WirelessRoutes['NumberConfirmation'] };
}

/** Asks which number the line shall have: the customer's own, from the carrier that has it, or a new one. */
export function NumberConfirmationScreen({ navigation, route: { params = {} } }: Props) {
  const {
    currentPhoneNumber,
    currentCarrier,
    fromTryAgain = false,
    phoneNumberEditable = !isCustomerBuild,
  } = params;
  const wirelessId = useAppSelector(selectWirelessEnrollmentId) ?? params.wirelessId;
  const { porting, isSaving, keepNumber, takeNewNumber } = useSaveNumber(wirelessId);
  const { data: profile } = useGetProfileUserQuery();
  useLoader({ isLoading: isSaving });

  const known = currentPhoneNumber ?? porting?.phoneNumber ?? profile?.phone_number;
  const { control, formState, handleSubmit } = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(schema),
    values: {
      phoneNumber: toPhoneNumber(known),
      currentCarrier: { name: currentCarrier ?? porting?.donorProvider ?? '' },
    },
    resetOptions: { keepDirtyValues: true },
  });

  // A link leads here, too.
  useLeadOn(!wirelessId, () => navigation.replace('MarketingInterstitial'));

  const keep = handleSubmit(({ phoneNumber, currentCarrier: { name: donorProvider } }) => {
    const keptNumber = formatPhoneNumberForApi(phoneNumber);
    return keepNumber({ phoneNumber: keptNumber, donorProvider }, () =>
      fromTryAgain
        ? navigation.navigate('GigsPrimer', { currentCarrier: donorProvider })
        : navigation.navigate('Checkout', { wirelessId, keptNumber }),
    );
  });
  return (
    <QuestionPage
      title={templateTs1(
        fromTryAgain
          ? 'wirelessNumberConfirmationTryAgainTitle'
          : 'wirelessNumberConfirmationTitle',
      )}
      subtitle={templateTs1(
        fromTryAgain
          ? 'wirelessNumberConfirmationTryAgainSubtitle'
          : 'wirelessNumberConfirmationSubtitle',
      )}
      footer={
        <Box gap="s">
          <Button
            color="productWireless"
            disabled={!formState.isValid || !wirelessId}
            onPress={() => void keep()}
            analytics={['WirelessNumberConfirmationKeepNumber']}
            testID="number-confirmation-keep-button"
          >
            {templateTs1('wirelessNumberConfirmationKeepButton')}
          </Button>
          {fromTryAgain ? null : (
            <Button
              variant="secondary"
              color="productWireless"
              disabled={!wirelessId}
              onPress={() => takeNewNumber(() => navigation.navigate('Checkout', { wirelessId }))}
              analytics={['WirelessNumberConfirmationNewNumber']}
              testID="number-confirmation-new-button"
            >
              {templateTs1('wirelessNumberConfirmationNewButton')}
            </Button>
          )}
        </Box>
      }
      testID="number-confirmation-screen"
    >
      <PhoneNumberControllerTextInput
        control={control}
        name="phoneNumber"
        label={templateTs1('wirelessNumberConfirmationPhoneLabel')}
        // Where no number is known, somebody has to say it.
        editable={phoneNumberEditable || !known}
        noTooltip
        product="Wireless"
        testID="number-confirmation-phone-input"
      />
      <CarrierField
        control={control}
        label={templateTs1('wirelessNumberConfirmationCarrierPlaceholder')}
        testID="number-confirmation-carrier-input"
      />
      <EditCarrierBulletPlatter />
    </QuestionPage>
  );
}
