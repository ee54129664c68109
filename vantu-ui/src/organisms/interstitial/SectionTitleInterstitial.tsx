/*
 * Sets an icon in a ringed well above a title and pushes both towards the bottom of the page. The
 * product from the context colours the well with its `Dark` variant and the ring with its
 * `Primary` one, so a `ProductProvider` is needed above.
 */
import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../../atoms/Box';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import { CircleWell, type CircleWellSize } from '../../molecules/CircleWell';
import { SectionTitle, type SectionTitleSize } from '../../molecules/SectionTitle';
import { getProductColor } from '../../theme/getProductColor';
import type { IconSize } from '../../theme/iconSizes';
import { useProductContext } from './ProductProvider';

export interface SectionTitleInterstitialProps extends BoxProps {
  /**
   * Not shown, like `subtitle`, when `SectionComponent` is given.
   */
  title?: ReactNode;
  subtitle?: ReactNode;
  /**
   * Left out, it falls back to `AccountProfile`; the well is drawn either way.
   */
  icon?: IconName;
  titleSize?: SectionTitleSize;
  /** Stands in the title's place. */
  SectionComponent?: ReactNode;
  iconSize?: IconSize;
  cellSize?: CircleWellSize;
}

/** An icon and a title low on a page that says little else. */
export function SectionTitleInterstitial(props: SectionTitleInterstitialProps) {
  const {
    title,
    subtitle,
    icon = 'AccountProfile',
    titleSize = 'xlarge',
    iconSize = 'default',
    cellSize = 'default',
    SectionComponent,
    testID,
    ...rest
  } = props;
  const product = useProductContext();
  // The empty last box keeps 15% of the height free below the title and may shrink when room is
  // short. `testID` reaches `SectionTitle`, but not a `SectionComponent`.
  return (
    <Box flexGrow={1} justifyContent="flex-end" marginHorizontal="m" {...rest}>
      <Box paddingHorizontal="s" marginBottom="m">
        <CircleWell
          size={cellSize}
          color={getProductColor({ product, variant: 'Dark' }).themeColorKey}
          border={{ borderColor: getProductColor({ product, variant: 'Primary' }).themeColorKey }}
          borderWidth={1}
          testID={`${testID}-icon-well`}
        >
          <VANTUIcon name={icon} size={iconSize} product={product} testID={`${testID}-icon`} />
        </CircleWell>
      </Box>
      {SectionComponent || (
        <SectionTitle size={titleSize} title={title} subtitle={subtitle} testID={testID} />
      )}
      <Box width="100%" height="15%" flexShrink={1} />
    </Box>
  );
}
