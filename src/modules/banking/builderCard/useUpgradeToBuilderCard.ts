import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { convertToAddress } from '@/core/forms/address/addressShapes';
import { useLoader } from '@/core/loader/useLoader';
import { selectPreferredMailingAddress } from '@/core/profile/profileAddressSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingCommandUpgradeToBuilderCardMutation } from '@/domain/banking/commands/cardCommands';
import type { BuilderCardOrder } from './BuilderCardConfirmInterstitialBody';
import type { BuilderCardRoutes } from './routes';
import './strings';

/** What the customer decides about the card, and the way to order it. */
export function useUpgradeToBuilderCard() {
  const navigation = useNavigation<NavigationProp<BuilderCardRoutes>>();
  const knownAddress = useAppSelector(selectPreferredMailingAddress);
  const [changes, setChanges] = useState<Partial<BuilderCardOrder>>({});
  const order = { mailingAddress: knownAddress, hasAutopay: true, ...changes };

  const [upgrade, { isLoading }] = useBankingCommandUpgradeToBuilderCardMutation();
  useLoader({
    isLoading,
    variant: 'opaque',
    loadingText: { title: templateTs1('builderCardConfirmScreenLoaderText') },
  });

  const submit = async () => {
    const { mailingAddress, hasAutopay } = order;
    if (!mailingAddress || isLoading) return;
    const { error } = await upgrade({
      mailing_address: convertToAddress(mailingAddress),
      autopay_enabled: hasAutopay,
    });
    // Whichever way the next page is left, it doesn't lead back to a card that is ordered already.
    if (!error) navigation.reset({ index: 0, routes: [{ name: 'BuilderCardSuccess' }] });
  };

  return {
    order,
    change: (change: Partial<BuilderCardOrder>) => setChanges((all) => ({ ...all, ...change })),
    isReady: order.mailingAddress !== undefined,
    isBusy: isLoading,
    submit,
  };
}
