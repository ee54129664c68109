import type { StaticScreenProps } from '@react-navigation/native';
import { AutoCompleteAddressFormTemplate } from '@/components/AutoCompleteAddressFormTemplate';
import { convertToAddress } from '@/core/forms/address/addressShapes';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BillPayRoutes } from '../routes';
import { useSaveBiller } from './useSaveBiller';
import '../strings';

type Props = StaticScreenProps<BillPayRoutes['BillPayBillerAddress']>;

/** Where checks to a biller go who can't be found by phone number. */
export function BillPayBillerAddressScreen({ route }: Props) {
  const { biller_id, ...biller } = route.params.biller;
  const { save, isSaving } = useSaveBiller(biller_id);
  useLoader({
    isLoading: isSaving,
    loadingText: { title: templateTs1('billPaySaving') },
    // The amount can be typed as soon as its page is there.
    skipDelay: true,
  });
  return (
    <AutoCompleteAddressFormTemplate
      header={templateTs1('billPayAddressTitle')}
      question={templateTs1('billPayAddressQuestion')}
      initialFormState={biller.address}
      autoFocus={!biller.address}
      onContinue={(address) => save({ ...biller, address: convertToAddress(address) })}
      testID="bill-pay-address"
    />
  );
}
