/*
 * Renders the small print about points as one run of text with a link in the middle, which opens
 * the configured terms in the browser.
 */
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const TEST_ID = 'wallet-ftux-disclaimer-text';

/**
 * The space before the link is a string of its own, while none follows it, because the second part
 * begins with a full stop.
 */
export const WalletFTUXDisclaimer = () => (
  <Text variant="title-xs-regular" color="contentTertiary" textAlign="center" testID={TEST_ID}>
    {templateTs1('walletFTUXScreenDisclaimerPart1')}
    {templateTs1('space')}
    <InlineLink
      accessibilityRole="link"
      product="Wallet"
      onPress={() => openUrlInBrowser(config.TAMLO_POINTS_TERMS_AND_CONDITIONS)}
      testID={TEST_ID}
    >
      {templateTs1('walletFTUXScreenDisclaimerLinkText')}
    </InlineLink>
    {templateTs1('walletFTUXScreenDisclaimerPart2')}
  </Text>
);
