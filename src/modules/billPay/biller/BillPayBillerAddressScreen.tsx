import type { StaticScreenProps } from '@react-navigation/native';
import { AutoCompleteAddressFormTemplate } from '@/components/AutoCompleteAddressFormTemplate';
import { convertToAddress } from '@/core/forms/address/addressShapes';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BillPayRoutes } from '../routes';
import { useAddBiller } from './useAddBiller';
import '../strings';

type Props = StaticScreenProps<BillPayRoutes['BillPayBillerAddress']>;

/** Where checks to a biller go who can't be found by phone number. */
export function BillPayBillerAddressScreen({ route }: Props) {
  const { name, accountNumber } = route.params;
  const { add, isAdding } = useAddBiller();
  useLoader({
    isLoading: isAdding,
    loadingText: { title: templateTs1('billPayAdding') },
    // The amount can be typed as soon as its page is there.
    skipDelay: true,
  });
  return (
    <AutoCompleteAddressFormTemplate
      header={templateTs1('billPayAddressTitle')}
      question={templateTs1('billPayAddressQuestion')}
      autoFocus
      onContinue={(address) =>
        add({
          name,
          account_number: accountNumber,
          address: convertToAddress(address),
        })
      }
      testID="bill-pay-address"
    />
  );
}
