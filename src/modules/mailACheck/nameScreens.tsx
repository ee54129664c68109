import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { updateMailACheckName } from '@/domain/banking/bankingSlice';
import { selectFeatureMailACheckV2Enabled } from '@/domain/bankingUser/bankingFeatureSelectors';
import { MailACheckNameForm } from './MailACheckNameForm';
import type { MailACheckRoutes } from './routes';

/** Whom the check is for. */
export function MailACheckNameScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<MailACheckRoutes>>();
  const dispatch = useAppDispatch();
  const headerBackVisible = useAppSelector(selectFeatureMailACheckV2Enabled);
  useLayoutEffect(
    () => navigation.setOptions({ headerBackVisible }),
    [navigation, headerBackVisible],
  );
  return (
    <MailACheckNameForm
      onContinue={(name) => {
        dispatch(updateMailACheckName(name));
        navigation.navigate('MailACheckAddressManual', {});
      }}
    />
  );
}

export function MailACheckEditNameScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<MailACheckRoutes>>();
  const dispatch = useAppDispatch();
  return (
    <MailACheckNameForm
      onContinue={(name) => {
        dispatch(updateMailACheckName(name));
        navigation.navigate('MailACheckReview', undefined, { pop: true });
      }}
    />
  );
}
