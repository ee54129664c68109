/*
 * Shows the wallet's welcome page and puts the customer's name in the navigation header. The
 * profile query drives the loader, while the name itself is read from the store through a
 * selector. The button simply goes back to the screen before.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Button } from 'vantu-ui/molecules/button/Button';
import { AnimatedInterstitial } from 'vantu-ui/templates/interstitials/AnimatedInterstitial';
import { toTitleCase } from '@/core/format/text';
import { useLoader } from '@/core/loader/useLoader';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { selectProfileUserPreferredNameDisplay } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletRoutes } from '../routes';
import { useWalletFTUXCards } from './useWalletFTUXCards';
import { WalletFTUXDisclaimer } from './WalletFTUXDisclaimer';
import { WalletFTUXHeader } from './WalletFTUXHeader';
import './strings';

type Props = NativeStackScreenProps<WalletRoutes, 'WalletOnlyFTUXScreen'>;

/** Greets customers whose first product is the wallet with what it brings. */
export function WalletOnlyFTUXScreen({ navigation }: Props) {
  // Only the loading flag is taken from the query. Once it ends, with or without a name, the page
  // can be seen.
  const { isLoading } = useGetProfileUserQuery();
  useLoader({ isLoading, variant: 'opaque', iconColor: 'productWalletPrimary' });
  const name = toTitleCase(useAppSelector(selectProfileUserPreferredNameDisplay));
  // A layout effect sets the title before the screen is painted, and runs again when the name
  // changes. An empty name gives "Welcome", and "Ana" gives "Welcome, Ana".
  useLayoutEffect(() => {
    const title = name
      ? templateTs1('walletFTUXScreenHeader', { name })
      : templateTs1('walletFTUXScreenHeaderWithoutName');
    navigation.setOptions({ title });
  }, [navigation, name]);
  // The hook for the cards is called in the middle of the props, which is allowed because this
  // return is reached on every render. An early return above it would break the order of hooks.
  return (
    <AnimatedInterstitial
      product="Wallet"
      header={<WalletFTUXHeader />}
      headline={{ title: templateTs1('walletFTUXScreenTitle') }}
      subtitle={templateTs1('walletFTUXScreenSubtitle')}
      cards={useWalletFTUXCards()}
      footer={
        <>
          <WalletFTUXDisclaimer />
          <Spacer vertical="m" />
          <Button
            color="productWallet"
            onPress={navigation.goBack}
            analytics={['WalletWelcomeFTUXButton']}
            testID="wallet-welcome-ftux-interstitial-button"
          >
            {templateTs1('walletFTUXScreenButtonText')}
          </Button>
        </>
      }
      testID="wallet-ftux-interstitial"
    />
  );
}
