import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CryptoGraphTiles } from './CryptoGraphTiles';
import './strings';

/** What crypto is about, for who has none. */
export const CryptoFTUXHeader = (props: { headerTitle: string; headerSubtitle: string }) => (
  <Box marginHorizontal="gutter">
    <ThemedImage
      source={require('../../../../assets/images/crypto/CryptoFTUXCoin.png')}
      width={168}
      height={157}
      alignSelf="center"
      marginTop="m"
      marginBottom="s"
      aria-hidden
      testID="crypto-ftux-coin-image"
    />
    <Text
      variant="title-xxl-bold-corvel"
      color="contentPrimary"
      textAlign="center"
      accessibilityRole="header"
      marginBottom="s"
      testID="crypto-ftux-header"
    >
      {props.headerTitle}
    </Text>
    <Text
      variant="title-m-regular"
      color="contentSecondary"
      textAlign="center"
      marginHorizontal="m"
      marginBottom="s"
      testID="crypto-ftux-subheader"
    >
      {props.headerSubtitle}
    </Text>
    <Spacer vertical="l" />
  </Box>
);

export const CryptoExploreSection = ({ onPress }: { onPress: (symbol: string) => void }) => (
  <Box marginHorizontal="gutter" marginBottom="l">
    <SectionTitle
      title={templateTs1('cryptoFTUXExploreSectionTitle')}
      marginBottom="m"
      testID="crypto-ftux-explore-header"
    />
    <CryptoGraphTiles onPress={onPress} />
  </Box>
);

export const CryptoFTUXInfoCard = () => (
  <Box marginHorizontal="gutter">
    <Card testID="crypto-ftux-info-card">
      <SmallCell
        LeftmostColumn={<VANTUIcon name="GenericCalendar" color="productCryptoPrimary" />}
        leftColumnPrimaryLabel={templateTs1('cryptoBuyOrSellInfoTitle')}
        leftColumnSecondaryLabel={templateTs1('cryptoBuyOrSellInfoSubtitle')}
        multilineSecondaryLabel
        chevron={false}
        borderBottom
        testID="crypto-buy-or-sell-info-cell"
      />
      <SmallCell
        LeftmostColumn={<VANTUIcon name="CardOverdraft" color="productCryptoPrimary" />}
        leftColumnPrimaryLabel={templateTs1('cryptoKeepYourCoinSafeTitle')}
        leftColumnSecondaryLabel={templateTs1('cryptoKeepYourCoinSafeSubtitle')}
        multilineSecondaryLabel
        chevron={false}
        testID="crypto-keep-your-coin-safe-cell"
      />
    </Card>
  </Box>
);
