import { Path, Svg } from 'react-native-svg';
import { Box } from 'vantu-ui/atoms/Box';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { usePictureFailure } from 'vantu-ui/hooks/usePictureFailure';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { GradientBox } from 'vantu-ui/molecules/GradientBox';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { getStaticResourceUrl } from '@/core/settings/staticAssets';

const LARGEST_BAG = 168;
const CURVE_HEIGHT = 38;
const GROUND_HEIGHT = 64;

/** A member's bag on a hill that fades into the page. */
export function GrovanePlusHero() {
  const { colors, interstitials } = useDesignTheme();
  const window = useThemedWindowDimensions();
  const width = Math.min(window.width, interstitials.width ?? window.width);
  // On a short phone the offer itself stays in sight.
  const side = Math.min(LARGEST_BAG, Math.round(window.height / 6));
  return (
    <Box alignItems="center" aria-hidden>
      <Box zIndex={1}>
        <Bag side={side} />
      </Box>
      <Box style={{ marginTop: -GROUND_HEIGHT }}>
        <RoundedTopSvg width={width} />
        <GradientBox
          colors={[colors.accentAExtraDark, colors.backgroundPrimary]}
          width={width}
          height={GROUND_HEIGHT}
        />
      </Box>
    </Box>
  );
}

/** Comes from the web host; a drawing stands in its place when it doesn't. */
function Bag({ side }: { side: number }) {
  const { hasFailed, fail } = usePictureFailure();
  if (hasFailed) {
    return (
      <ThemedImage
        source={require('../../../../assets/images/creditCardFTUX/Discounts.png')}
        width={side}
        height={side}
      />
    );
  }
  return (
    <FasterImage
      source={{ url: getStaticResourceUrl('grovanePlusBag') }}
      style={{ width: side, height: side }}
      onError={fail}
    />
  );
}

/** A dome as wide as it is told, flat at its foot. */
function RoundedTopSvg({ width }: { width: number }) {
  const { colors } = useDesignTheme();
  const shoulder = CURVE_HEIGHT * 0.379571052631579;
  const at = (share: number) => width * share;
  const right = `C${at(0.6931743589743591)} 0 ${at(0.8689153846153846)} ${shoulder} ${width} ${CURVE_HEIGHT}`;
  const left = `C${at(0.13108333333333333)} ${shoulder} ${at(0.306825641025641)} 0 ${at(0.5)} 0`;
  return (
    <Svg
      width={width}
      height={CURVE_HEIGHT}
      viewBox={`0 0 ${width} ${CURVE_HEIGHT}`}
      fill="none"
      preserveAspectRatio="none"
    >
      <Path d={`M${at(0.5)} 0${right}H0${left}Z`} fill={colors.accentAExtraDark} />
    </Svg>
  );
}
