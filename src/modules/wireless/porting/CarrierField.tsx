import { type Control, type FieldPath, useController } from 'react-hook-form';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessCarrier } from '@/domain/wireless/endpoints';
import { useGetCarriersQuery } from '@/domain/wireless/wirelessApi';
import { CurrentCarrierBottomSheet } from './CurrentCarrierBottomSheet';
import './strings';

/** The name is empty while none is chosen. */
type CarrierForm = { currentCarrier: WirelessCarrier };

interface CarrierFieldProps<Form extends CarrierForm> {
  control: Control<Form>;
  label: string;
  testID: string;
}

/** The carrier that has the number now, chosen from those there are. */
export function CarrierField<Form extends CarrierForm>(props: CarrierFieldProps<Form>) {
  const { control, label, testID } = props;
  const { field } = useController({ control, name: 'currentCarrier' as FieldPath<Form> });
  const carrier = field.value as WirelessCarrier;
  const { data: carriers, isError, refetch } = useGetCarriersQuery();
  const { actionSheetRef, openSheet } = useSheet();
  return (
    <>
      <TextInput
        value={carrier.name}
        label={label}
        editable={Object.keys(carriers ?? {}).length > 0}
        onPress={openSheet}
        rightNode="Chevron"
        backgroundColor="backgroundTertiary"
        isError={isError}
        tooltip={isError ? templateTs1('wirelessCarriersLoadFailed') : undefined}
        tooltipLink={isError ? templateTs1('tryAgain') : undefined}
        onTooltipLinkPress={refetch}
        product="Wireless"
        testID={testID}
      />
      <CurrentCarrierBottomSheet
        carriers={carriers}
        initialSelectedCarrier={carrier}
        actionSheetRef={actionSheetRef}
        onChange={field.onChange}
      />
    </>
  );
}
