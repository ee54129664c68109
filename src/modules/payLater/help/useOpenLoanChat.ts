import { useNavigation } from '@react-navigation/native';

/** Opens the chat about purchases, about one of them where that is known. */
export function useOpenLoanChat(origin: string) {
  const { navigate } = useNavigation();
  return (productId?: string) => {
    const params = { origin, productId, productType: 'VANTU_PARTNER_POS_LOAN' } as const;
    navigate('Profile', { screen: 'SupportChat', params });
  };
}
