import { NAMED_TEXT_ROLE } from 'vantu-ui/accessibility/namedTextRole';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { formatCurrency } from 'vantu-ui/molecules/currency/formatCurrency';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { IconSize } from 'vantu-ui/theme/iconSizes';
import type { TextVariant } from 'vantu-ui/theme/typography';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/marketData/strings';

interface PerformanceLabelProps extends Pick<BoxProps, 'marginTop' | 'style'> {
  /** Percent. */
  performance?: number;
  /** Dollars. */
  value?: number;
  openMarketSuffix?: string;
  primaryTextVariant?: TextVariant;
  secondaryTextVariant?: TextVariant;
  primaryColorPositive?: ColorKey;
  primaryColorNegative?: ColorKey;
  iconColorPositive?: ColorKey;
  iconColorNegative?: ColorKey;
  iconSize?: IconSize;
  secondaryColor?: ColorKey;
  hideIcon?: boolean;
}

/** By how much something rose or fell. The numbers bear no sign: the arrow tells the way. */
export function PerformanceLabel(props: PerformanceLabelProps) {
  const {
    performance,
    value,
    openMarketSuffix,
    hideIcon,
    style,
    marginTop = 'tiny',
    primaryTextVariant = 'title-xs-bold',
    secondaryTextVariant = 'title-xs-regular',
    primaryColorPositive = 'accentG',
    primaryColorNegative = 'accentE',
    iconColorPositive = 'accentG',
    iconColorNegative = 'accentE',
    iconSize = 'xs',
    secondaryColor,
  } = props;
  const hasFallen = (performance ?? 0) < 0 || (value ?? 0) < 0;
  const change = [
    performance !== undefined && `${Math.abs(performance).toFixed(2)}%`,
    value !== undefined && `$${formatCurrency({ value: Math.abs(value) })}`,
  ]
    .filter(Boolean)
    .join(' • ');
  // Without an arrow it's no change, but what something is worth.
  const direction = hideIcon ? '' : templateTs1(hasFallen ? 'performanceDown' : 'performanceUp');
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="_xtiny"
      marginTop={marginTop}
      style={style}
      accessible
      accessibilityRole={NAMED_TEXT_ROLE}
      accessibilityLabel={[direction, change, openMarketSuffix].filter(Boolean).join(' ')}
    >
      {hideIcon ? null : (
        <VANTUIcon
          name={hasFallen ? 'GraphsDownArrow' : 'GraphsUpArrow'}
          size={iconSize}
          color={hasFallen ? iconColorNegative : iconColorPositive}
          testID="invest-performance-icon"
        />
      )}
      <Text
        variant={primaryTextVariant}
        color={hasFallen ? primaryColorNegative : primaryColorPositive}
        numberOfLines={1}
      >
        <Text color={hasFallen ? primaryColorNegative : primaryColorPositive}>{change}</Text>
        {openMarketSuffix ? (
          <Text variant={secondaryTextVariant} color={secondaryColor ?? 'contentSecondary'}>
            {` ${openMarketSuffix}`}
          </Text>
        ) : null}
      </Text>
    </Box>
  );
}
