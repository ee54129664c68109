/*
 * Composes an offer page from the full-screen frame, an illustration, a header and a row of icons
 * with short texts. It holds no state; the frame gets its props by name, while the footer gets
 * them all and picks its own. Header and beats are optional, and the button is drawn in any case.
 */
import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { Box } from '../../atoms/Box';
import { Spacer } from '../../atoms/Spacer';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import { CopyHeader } from '../../molecules/CopyHeader';
import type { ColorKey } from '../../theme/colors';
import { positionKey } from '../../utils/positionKey';
import { InterstitialFooter, type InterstitialFooterProps } from './InterstitialFooter';
import { InterstitialIllustration } from './InterstitialIllustration';
import { InterstitialScreen, type InterstitialScreenProps } from './InterstitialScreen';

interface BeatProps {
  iconName: IconName;
  /**
   * Falls back to primaryA, whatever the rest of the page is coloured.
   */
  iconColor?: ColorKey;
  /**
   * Cut off after two lines, which keeps neighbouring beats about equally tall.
   */
  text: string;
  testID?: string;
}

interface ThreeBeatsInterstitialProps
  extends InterstitialFooterProps,
    Pick<
      InterstitialScreenProps,
      'backgroundColor' | 'colors' | 'headerHeight' | 'withTopEdge' | 'withBottomEdge'
    > {
  /**
   * The number isn't checked. Beats share the row equally, so three get a third each of what the
   * gaps leave.
   */
  beatsData?: readonly Omit<BeatProps, 'testID'>[];
  /**
   * Without it the 300 of height stays empty. With it, an image height of 240 leaves 30 above and
   * 30 below.
   */
  imageSource?: ImageSourcePropType;
  headerTitle?: string;
  headerSubtitle?: string;
  /** Takes the place of title and subtitle. */
  HeaderComponent?: ReactNode;
}

/** An offer with a picture and, side by side, the few things that speak for it. */
export function ThreeBeatsInterstitial(props: ThreeBeatsInterstitialProps) {
  const {
    beatsData = [],
    headerTitle = '',
    headerSubtitle,
    HeaderComponent,
    testID,
    backgroundColor,
    colors,
    headerHeight,
    withTopEdge,
    withBottomEdge,
    imageSource,
  } = props;
  // Any falsy HeaderComponent, null included, brings back title and subtitle. Without beats the
  // row loses its vertical margin but still grows into the spare height. The key is built from
  // icon and position, as two beats may show the same icon.
  return (
    <InterstitialScreen
      backgroundColor={backgroundColor}
      colors={colors}
      headerHeight={headerHeight}
      withTopEdge={withTopEdge}
      withBottomEdge={withBottomEdge}
      footer={<InterstitialFooter {...props} />}
      testID={testID}
    >
      <InterstitialIllustration containerHeight={300} imageHeight={240} imageSource={imageSource} />
      {HeaderComponent || (
        <Box marginHorizontal="xxl">
          <CopyHeader alignCenter title={headerTitle} subtitle={headerSubtitle} testID="" />
        </Box>
      )}
      <Box
        flexDirection="row"
        flexGrow={1}
        marginHorizontal="xxl"
        marginVertical={beatsData.length > 0 ? 'huge' : undefined}
        columnGap="m"
      >
        {beatsData.map((beat, index) => (
          <Beat key={positionKey(beat.iconName, index)} {...beat} testID={testID} />
        ))}
      </Box>
    </InterstitialScreen>
  );
}

/** One of a few short reasons side by side. */
const Beat = ({ iconName, iconColor = 'primaryA', text, testID }: BeatProps) => (
  <Box flex={1} alignItems="center">
    <VANTUIcon name={iconName} color={iconColor} size="_tabBar" testID={`${testID}-beat-icon`} />
    <Spacer vertical="m" />
    <Text
      variant="title-xs-regular"
      color="contentSecondary"
      textAlign="center"
      numberOfLines={2}
      testID={`${testID}-beat-text`}
    >
      {text}
    </Text>
  </Box>
);
