import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation } from '../routes';
import { CarrierField } from './CarrierField';
import { carrierSchema } from './carrierSchema';
import { EditCarrierBulletPlatter } from './EditCarrierBulletPlatter';
import { useSaveNumber } from './useSaveNumber';
import './strings';

/** Puts right which carrier has the number that comes along. */
export function EditCarrierScreen({ navigation }: { navigation: WirelessNavigation }) {
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const { porting, hasFailed, isSaving, keepNumber } = useSaveNumber(wirelessId);
  const { phoneNumber = '', donorProvider } = porting ?? {};
  useLoader({ isLoading: isSaving });
  const { control, formState, handleSubmit } = useForm({
    resolver: valibotResolver(carrierSchema),
    values: { currentCarrier: { name: donorProvider ?? '' } },
    resetOptions: { keepDirtyValues: true },
  });
  const save = handleSubmit(({ currentCarrier: { name } }) =>
    keepNumber({ phoneNumber, donorProvider: name }, () =>
      navigation.popTo('GigsPrimer', { currentCarrier: name }),
    ),
  );
  return (
    <QuestionPage
      title={templateTs1('wirelessEditCarrierTitle')}
      subtitle={
        phoneNumber &&
        templateTs1('wirelessEditCarrierSubtitle', {
          phoneNumber: formatPhoneNumberForDisplay(phoneNumber),
        })
      }
      footer={
        <Button
          color="productWireless"
          disabled={!phoneNumber || !formState.isValid}
          onPress={() => void save()}
          analytics={['WirelessEditCarrierSave']}
          testID="edit-carrier-save-button"
        >
          {templateTs1('wirelessEditCarrierSaveButton')}
        </Button>
      }
      testID="edit-carrier-screen"
    >
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('wirelessEditCarrierLoadFailed')}
          testID="edit-carrier-load-failed"
        />
      ) : (
        <CarrierField
          control={control}
          label={templateTs1('wirelessEditCarrierControlCarrierPlaceholder')}
          testID="edit-carrier-control-carrier-input"
        />
      )}
      <EditCarrierBulletPlatter />
    </QuestionPage>
  );
}
