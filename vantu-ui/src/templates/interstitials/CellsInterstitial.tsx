import type { ImageSourcePropType } from 'react-native';
import { Box } from '../../atoms/Box';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import { CircleWell } from '../../molecules/CircleWell';
import { SmallCell } from '../../molecules/cells/baseCells';
import type { GradientBoxProps } from '../../molecules/GradientBox';
import { InterstitialCopyHeader } from '../../organisms/interstitial/InterstitialCopyHeader';
import type { ColorKey } from '../../theme/colors';
import { InterstitialFooter, type InterstitialFooterProps } from './InterstitialFooter';
import { InterstitialIllustration } from './InterstitialIllustration';
import { InterstitialScreen } from './InterstitialScreen';

interface CellsSectionItem {
  leftColumnPrimaryLabel: string;
  leftColumnPrimaryLabelColor?: ColorKey;
  leftColumnSecondaryLabel?: string;
  leftColumnSecondaryLabelColor?: ColorKey;
  iconName: IconName;
  iconColor: ColorKey;
  iconWellColor?: ColorKey;
}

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
  const { cellsData, colors, headerHeight, imageSource, headerTitle, headerSubtitle, testID } =
    props;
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

interface CellsSectionProps {
  cellsData: readonly CellsSectionItem[];
  testID?: string;
}

/** What an offer brings, a line each, on a light background. */
const CellsSection = ({ cellsData, testID }: CellsSectionProps) =>
  cellsData.map((cell, index) => {
    const { iconName, leftColumnSecondaryLabel: secondary } = cell;
    const cellID = `${testID}-${index}`;
    return (
      <SmallCell
        key={cellID}
        chevron={false}
        multilinePrimaryLabel
        multilineSecondaryLabel
        leftColumnPrimaryLabel={{
          text: cell.leftColumnPrimaryLabel,
          color: cell.leftColumnPrimaryLabelColor ?? 'primaryB',
        }}
        leftColumnSecondaryLabel={
          secondary
            ? { text: secondary, color: cell.leftColumnSecondaryLabelColor ?? 'primaryB' }
            : undefined
        }
        LeftmostColumn={
          <CircleWell
            size="default"
            color={cell.iconWellColor ?? 'primaryB'}
            testID={`${cellID}-${iconName}-cell-icon-well`}
          >
            <VANTUIcon
              name={iconName}
              color={cell.iconColor}
              size="default"
              testID={`${cellID}-${iconName}-cell-icon`}
            />
          </CircleWell>
        }
        testID={`${cellID}-cell`}
      />
    );
  });
