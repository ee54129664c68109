import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { AutoCompleteAddressFormTemplate } from '@/components/AutoCompleteAddressFormTemplate';
import { convertFormAddressToMailACheckAddress } from '@/core/forms/address/addressShapes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectMailACheck, updateMailACheckAddress } from '@/domain/banking/bankingSlice';
import type { MailACheckRoutes } from './routes';
import './strings';

type Props = StaticScreenProps<MailACheckRoutes['MailACheckAddressManual']>;

/** Where the check is mailed. What is typed is there again for whoever goes a step back. */
export function MailACheckAddressManualScreen({ route }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<MailACheckRoutes>>();
  const { isEdit } = route.params;
  const dispatch = useAppDispatch();
  const { address } = useAppSelector(selectMailACheck);
  return (
    <AutoCompleteAddressFormTemplate
      header={templateTs1('mailACheckAddressTitle')}
      question={templateTs1('mailACheckAddressQuestion')}
      initialFormState={address}
      autoFocus
      // The review below shows only what was checked.
      onAddressChange={isEdit ? undefined : (entered) => dispatch(updateMailACheckAddress(entered))}
      onContinue={(confirmed) => {
        dispatch(updateMailACheckAddress(convertFormAddressToMailACheckAddress(confirmed)));
        navigation.navigate('MailACheckReview', undefined, { pop: true });
      }}
      testID="mail-a-check-address"
    />
  );
}
