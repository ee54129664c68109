import type { ImageSourcePropType } from 'react-native';
import { Box } from '../../atoms/Box';
import type { GradientBoxProps } from '../../molecules/GradientBox';
import { InterstitialCopyHeader } from '../../organisms/interstitial/header/InterstitialCopyHeader';
import { CellsSection, type CellsSectionItem } from './CellsSection';
import { InterstitialFooter, type InterstitialFooterProps } from './InterstitialFooter';
import { InterstitialIllustration } from './InterstitialIllustration';
import { InterstitialScreen } from './InterstitialScreen';

interface CellsInterstitialProps extends InterstitialFooterProps {
  cellsData: readonly CellsSectionItem[];
  /** A light gradient: the texts on it are dark. */
  colors: GradientBoxProps['colors'];
  headerHeight?: number;
  imageSource?: ImageSourcePropType;
  headerTitle?: string;
  headerSubtitle?: string;
}

/** An offer on a bright page, with its benefits as a list. */
export function CellsInterstitial(props: CellsInterstitialProps) {
  const { cellsData, colors, headerHeight, imageSource, headerTitle, headerSubtitle } = props;
  const { testID } = props;
  return (
    <InterstitialScreen
      colors={colors}
      headerHeight={headerHeight}
      footer={<InterstitialFooter primaryButtonColor="black" {...props} />}
      testID={testID}
    >
      {imageSource ? (
        <InterstitialIllustration
          containerHeight={240}
          imageHeight={200}
          imageSource={imageSource}
        />
      ) : null}
      <InterstitialCopyHeader
        headerTitle={headerTitle}
        headerSubtitle={headerSubtitle}
        marginVertical="xl"
        testID={`${testID}-header`}
      />
      <Box marginHorizontal="m">
        <CellsSection cellsData={cellsData} testID={testID} />
      </Box>
    </InterstitialScreen>
  );
}
