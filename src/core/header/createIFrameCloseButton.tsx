import { CloseButton } from './CloseButton';

interface IFrameCloseButtonOptions {
  navigation: { navigate(screen: string, params?: object): void };
  /** What the partner's page hears when the customer leaves. */
  eventName?: string;
}

/** The close button of the wallet in a partner's checkout page: the customer confirms leaving. */
export const createIFrameCloseButton = ({ navigation, eventName }: IFrameCloseButtonOptions) => (
  <CloseButton onPress={() => navigation.navigate('WalletEcomExitSpeedBumpModal', { eventName })} />
);
