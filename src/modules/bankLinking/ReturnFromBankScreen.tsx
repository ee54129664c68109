import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ConnectingPage } from '@/components/ConnectingPage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { endBankTrip } from './bankTrip';
import './strings';

/** Where a bank's own pages lead back to. */
export function ReturnFromBankScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);

  const goOn = useEffectEvent(async () => {
    const page = await endBankTrip(userId);
    if (!navigation.isFocused()) return;
    // Whoever left in the middle of signing up has other pages than the app.
    if (page && navigation.getState()?.routeNames.some((name) => name === page.name)) {
      return navigation.dispatch(StackActions.replace(page.name, page.params));
    }
    navigation.goBack();
    dispatch(
      showErrorModal({
        headerText: templateTs1('plaidTripLostHeader'),
        subheaderText: templateTs1('plaidTripLostSubheader'),
        product: 'Cash',
      }),
    );
  });
  useEffect(() => void goOn(), []);

  return <ConnectingPage label={templateTs1('plaidScreenLoading')} testID="return-from-bank" />;
}
