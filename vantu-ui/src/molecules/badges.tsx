import { Linking } from 'react-native';
import { Box } from '../atoms/Box';
import { PressableContainer, type PressableContainerProps } from '../atoms/PressableContainer';
import { Text } from '../atoms/Text';
import { VANTUIcon } from '../atoms/VANTUIcon';
import type { IconName } from '../icons/icons';
import { getKitString } from '../text/getKitString';
import { isIOS } from '../utils/platform';

/** The grey that the makers of phones ask for around their badges. */
const BADGE_BORDER = { borderColor: '#A6A6A6' };

interface AppStoreBadgeProps {
  showIos?: boolean;
  showAndroid?: boolean;
  appleStoreLink?: string;
  googleStoreLink?: string;
  testID?: string;
}

/** Where people who met the app in a browser can get it for their phone. */
export function AppStoreBadge(props: AppStoreBadgeProps) {
  const { showIos = true, showAndroid = true, appleStoreLink, googleStoreLink, testID } = props;
  return (
    <Box flexDirection="row" justifyContent="center" gap="s">
      {showIos ? (
        <StoreBadge
          icon="MoneyMovementsApplePay"
          caption={getKitString('appStoreCaption')}
          name={getKitString('appStore')}
          link={appleStoreLink}
          store="app-store"
          testID={`${testID}-apple-app-store-logo`}
        />
      ) : null}
      {showAndroid ? (
        <StoreBadge
          icon="GenericPlay"
          caption={getKitString('playStoreCaption')}
          name={getKitString('playStore')}
          link={googleStoreLink}
          store="play-store"
          testID={`${testID}-google-play-store-logo`}
        />
      ) : null}
    </Box>
  );
}

interface StoreBadgeProps {
  icon: IconName;
  caption: string;
  name: string;
  link?: string;
  /** How the store is named in reports. */
  store: string;
  testID: string;
}

/** Leads to one store's page of the app, outside the app. */
function StoreBadge({ icon, caption, name, link, store, testID }: StoreBadgeProps) {
  const openStore = () => {
    // A device without the store has nothing to open.
    if (link) Linking.openURL(link).catch(() => {});
  };
  return (
    <PressableContainer
      accessibilityRole="link"
      accessibilityLabel={`${caption} ${name}`}
      analytics={['AppStoreBadge', { store }]}
      onPress={openStore}
      flexDirection="row"
      alignItems="center"
      gap="xs"
      height={44}
      paddingHorizontal="s"
      borderRadius={10}
      borderWidth={1}
      style={BADGE_BORDER}
      backgroundColor="black"
      testID={testID}
    >
      <VANTUIcon name={icon} size="l" color="white" />
      <Box>
        <Text fontSize={10} lineHeight={12} color="white">
          {caption}
        </Text>
        <Text variant="title-s-medium" lineHeight={20} color="white">
          {name}
        </Text>
      </Box>
    </PressableContainer>
  );
}

type MobileWalletProps = Omit<PressableContainerProps, 'children'> & {
  testOnly_hovered?: boolean;
};

/** Adds a card to the wallet of the device. */
export const MobileWallet = (props: MobileWalletProps) => (
  <PressableContainer
    height={55}
    justifyContent="center"
    borderWidth={1}
    borderRadius={10}
    paddingHorizontal="s"
    style={BADGE_BORDER}
    {...props}
  >
    <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xs">
      {isIOS ? <WalletMark /> : <VANTUIcon name="MoneyMovementsGooglePay" size="m" color="white" />}
      <Text variant="title-m-medium" color="white">
        {getKitString(isIOS ? 'appleWallet' : 'googleWallet')}
      </Text>
    </Box>
  </PressableContainer>
);

const CARDS = ['azure', 'yellow', 'green', 'red'] as const;

/** Cards that look out of a wallet. */
export const WalletMark = () => (
  <Box
    width={46}
    height={34}
    borderRadius={7}
    borderWidth={2}
    borderColor="gray200"
    backgroundColor="gray200"
    overflow="hidden"
    aria-hidden
  >
    {CARDS.map((color) => (
      <Box key={color} height={5} backgroundColor={color} />
    ))}
  </Box>
);
