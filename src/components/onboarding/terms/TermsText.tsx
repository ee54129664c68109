import type { ReactNode } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';

export const TermsText = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <Text variant="title-xs-regular" color="contentTertiary" testID={testID}>
    {children}
  </Text>
);

interface LinkProps {
  label: string;
  url: string;
  testID: string;
}

export const TermsLink = ({ label, url, testID }: LinkProps) => (
  <InlineLink
    accessibilityRole="link"
    color="contentTertiary"
    onPress={() => openUrlInBrowser(url)}
    testID={testID}
  >
    {label}
  </InlineLink>
);
