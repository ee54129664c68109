/*
 * Draws a centred card with a heading above a coin icon; the caller gives the words.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';

interface CryptoEmptyStateCardProps {
  title: string;
  subtitle: string;
  /**
   * Also names the heading: `list` gives `list-copy-header`. The icon's own id is fixed, so two
   * cards on one page share it.
   */
  testID: string;
}

/** Stands for a list that has no rows yet. */
export const CryptoEmptyStateCard = ({ title, subtitle, testID }: CryptoEmptyStateCardProps) => (
  <Card alignItems="center" gap="s" paddingBottom="l" testID={testID}>
    <CopyHeader
      alignCenter
      title={title}
      subtitle={subtitle}
      paddingHorizontal="l"
      testID={`${testID}-copy-header`}
    />
    <VANTUIcon
      name="CryptoCoinSet"
      size="xxxl"
      color="productCryptoPrimary"
      testID="crypto-coin-set-icon"
    />
  </Card>
);
