import { Box } from '../../atoms/Box';
import { getKitString } from '../../strings/getKitString';
import { StoreBadge } from './StoreBadge';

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
