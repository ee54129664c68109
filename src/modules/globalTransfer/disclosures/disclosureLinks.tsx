import { Linking } from 'react-native';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { config } from '@/core/settings/config';

/** Opens the phone's dialler; a device without one shows nothing. */
export const dialPhoneNumber = (number: string): Promise<void> => {
  const digits = number.replace(/[^\d+]/g, '');
  return Linking.openURL(`tel:${toInternational(digits)}`).then(
    () => {},
    () => {},
  );
};

/** Numbers of this country are written without its code. */
const toInternational = (digits: string): string => {
  if (digits.startsWith('+')) return digits;
  return digits.length === 10 ? `+1${digits}` : `+${digits}`;
};

interface LinkProps {
  testID: string;
}

export const PhoneLink = ({ number, testID }: LinkProps & { number: string }) => (
  <InlineLink
    color="contentTertiary"
    onPress={() => void dialPhoneNumber(number)}
    analytics={['GlobalTransferDisclosurePhoneLink']}
    testID={testID}
  >
    {number}
  </InlineLink>
);

export const WebLink = ({ url, text, testID }: LinkProps & { url: string; text?: string }) => (
  <InlineLink
    color="contentTertiary"
    onPress={() => openUrlInBrowser(url)}
    analytics={['GlobalTransferDisclosureWebLink']}
    testID={testID}
  >
    {text ?? url}
  </InlineLink>
);

export const RemviraPhoneLink = ({ testID }: LinkProps) => (
  <PhoneLink number={config.GLOBAL_TRANSFER_REMVIRA_CONTACT_PHONE} testID={testID} />
);
export const RemviraWebLink = ({ text, testID }: LinkProps & { text?: string }) => (
  <WebLink url={config.GLOBAL_TRANSFER_REMVIRA_WEBSITE} text={text} testID={testID} />
);
