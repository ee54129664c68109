import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { ShapesView } from '../../icons/ShapesView';
import { getKitString } from '../../text/getKitString';
import type { GradientKey } from '../../theme/gradients';
import { OWN_COLORS } from '../../theme/styles';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { GradientBox } from '../GradientBox';
import { channels } from '../vectorAnimation';

export interface GradientGaugeBarProps {
  /** From 0, the left end, to 1. */
  indicatorPosition: number;
  variant?: 'default' | 'small';
  indicatorSize?: number;
  /** Colour values, or the name of a gradient of the theme. */
  colors: readonly string[] | GradientKey;
  /** Where each colour stands along the bar. */
  locations?: readonly number[];
  headerText?: string;
  subheaderText?: string;
  /** There is nothing to show a place for. */
  disabled?: boolean;
  testID?: string;
}

const SIZES = {
  small: { width: 64, height: 8, indicator: 10 },
  default: { width: 268, height: 18, indicator: 18 },
} as const;

const THIRDS = [0, 0.5, 1];
/** Its lines, thick and round, soften the corners. */
const INDICATOR = [['path', { d: 'M11 4 L19 15 L3 15 Z' }]] as const;

/** A scale from one colour to another, with a mark where a figure stands on it. */
export function GradientGaugeBar(props: GradientGaugeBarProps) {
  const { variant = 'default', locations = THIRDS, disabled = false, testID } = props;
  const { gradients, spacing } = useDesignTheme();
  const window = useThemedWindowDimensions();
  const fallback = gradients.creditScorePaymentHistory[0];
  const colors =
    typeof props.colors === 'string' ? (gradients[props.colors] ?? [fallback]) : props.colors;
  const { height, indicator } = SIZES[variant];
  const width = Math.min(SIZES[variant].width, window.width - 2 * spacing.gutter);
  const size = props.indicatorSize ?? indicator;
  const position = Math.min(1, Math.max(0, props.indicatorPosition));
  const header = disabled ? getKitString('gaugeBarDisabledHeader') : props.headerText;
  const isSmall = variant === 'small';
  return (
    <Box gap="tiny" alignItems={isSmall ? 'flex-end' : 'center'} testID={`${testID}-container`}>
      {header ? (
        <Box testID={`${testID}-header-text-box`}>
          <Text
            variant={isSmall ? 'body-s-bold' : 'title-3x-bold'}
            color={disabled ? 'contentTertiary' : 'contentPrimary'}
            textAlign="center"
            testID={`${testID}-header-text`}
          >
            {header}
          </Text>
        </Box>
      ) : null}
      {props.subheaderText && !isSmall ? (
        <Box testID={`${testID}-subheader-text-box`}>
          <Text variant="title-xs-regular" color="contentSecondary" textAlign="center">
            {props.subheaderText}
          </Text>
        </Box>
      ) : null}
      <GradientBox
        colors={colors}
        locations={[...locations]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        width={width}
        height={height}
        borderRadius={height / 2}
        marginTop={isSmall ? 'none' : 's'}
        opacity={disabled ? 0.3 : 1}
        style={OWN_COLORS}
        testID={`${testID}-gradient-bar`}
      />
      {disabled ? null : (
        <Box
          width={width}
          height={size}
          marginTop={isSmall ? '_xtiny' : 'tiny'}
          aria-hidden
          testID={`${testID}-indicator-container`}
        >
          <Box
            position="absolute"
            left={position * Math.max(0, width - size)}
            testID={`${testID}-indicator`}
          >
            <ShapesView
              shapes={INDICATOR}
              viewBox="0 0 22 18"
              width={size}
              height={isSmall ? SIZES.small.indicator : size}
              color={colorAt(position, colors, locations) ?? fallback}
              strokeWidth={4}
              fillOpacity={1}
            />
          </Box>
        </Box>
      )}
    </Box>
  );
}

/** What the gradient looks like at a place; its first colour where the stops don't fit the colours. */
export function colorAt(
  position: number,
  colors: readonly string[],
  locations: readonly number[],
): string | undefined {
  const next = locations.findIndex((location) => location >= position);
  if (colors.length !== locations.length || next === 0) return colors[0];
  if (next < 0) return colors.at(-1);
  const [from = 0, to = 0] = locations.slice(next - 1, next + 1);
  const share = (position - from) / (to - from);
  const [left = [], right = []] = colors.slice(next - 1, next + 1).map(channels);
  const mixed = left.map((channel, index) => channel + share * ((right[index] ?? 0) - channel));
  return `#${mixed.map((channel) => toHex(255 * channel)).join('')}`;
}

const toHex = (channel: number) => Math.round(channel).toString(16).padStart(2, '0');
