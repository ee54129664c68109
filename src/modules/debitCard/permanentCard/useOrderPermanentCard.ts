import { useNavigation } from '@react-navigation/native';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import {
  convertFormAddressToApplicationAddress,
  convertToAddress,
} from '@/core/forms/address/addressShapes';
import { addressesMatch } from '@/core/forms/address/compareAddresses';
import { leaveScreen } from '@/core/header/leaveScreen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { selectPreferredMailingAddress } from '@/core/profile/profileAddressSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUserMailingAddress, updateMailingAddress } from '@/domain/banking/bankingSlice';
import { useBankingCommandOrderPermanentCardMutation } from '@/domain/banking/commands/cardCommands';
import './strings';

/** Where the permanent card goes, and the way to order it. */
export function useOrderPermanentCard() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { show } = useToast();
  const knownAddress = useAppSelector(selectPreferredMailingAddress);
  const chosenAddress = useAppSelector(selectUserMailingAddress);
  const address = chosenAddress ?? knownAddress;
  const isOther =
    chosenAddress !== undefined &&
    knownAddress !== undefined &&
    !addressesMatch(chosenAddress, convertFormAddressToApplicationAddress(knownAddress));

  const runOneAtATime = useOneAtATime();
  const [orderCard, { isLoading }] = useBankingCommandOrderPermanentCardMutation();
  useLoader({
    isLoading,
    variant: 'opaque',
    loadingText: { title: templateTs1('permanentCardOrdering') },
  });

  const order = async () => {
    if (!address) return;
    const { error } = await orderCard({ mailing_address: convertToAddress(address) });
    if (error) return;
    dispatch(updateMailingAddress(undefined));
    if (navigation.isFocused()) leaveScreen(navigation, 'go-to-parent');
    show({
      header: templateTs1('permanentCardOrderedHeader'),
      subheader: templateTs1('permanentCardOrderedSubheader'),
      product: 'Cash',
    });
  };

  return {
    address,
    addressOnFile: isOther ? knownAddress : undefined,
    order: () => runOneAtATime(order),
  };
}
