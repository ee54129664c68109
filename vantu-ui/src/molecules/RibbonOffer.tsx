import { Fragment } from 'react';
import { Box } from '../atoms/Box';
import { Divider } from '../atoms/Divider';
import { Text } from '../atoms/Text';
import { VANTUIcon } from '../atoms/VANTUIcon';
import { useIsEnlarged } from '../hooks/useIsEnlarged';
import type { IconName } from '../icons/icons';
import type { ColorKey } from '../theme/colors';
import type { RIBBONS } from '../theme/interstitials';
import { useDesignTheme } from '../theme/useDesignTheme';

export interface RibbonInfoData {
  headerIcon?: IconName;
  header?: string;
  headerColor?: ColorKey;
  subHeader?: string;
  subHeaderColor?: ColorKey;
  tertiaryHeader?: string;
  tertiaryHeaderColor?: ColorKey;
  testID?: string;
}

interface RibbonLook {
  variant?: keyof typeof RIBBONS.ribbonVariants;
  headerVariant?: 'large' | 'small';
}

interface RibbonOfferProps extends RibbonLook {
  RibbonInfoData: readonly RibbonInfoData[];
}

/** The figures of an offer side by side, or one below the other on an enlarged page. */
export function RibbonOffer({ RibbonInfoData: infos, variant, headerVariant }: RibbonOfferProps) {
  const isEnlarged = useIsEnlarged();
  return (
    <Box flexGrow={1} flexDirection={isEnlarged ? 'column' : 'row'} justifyContent="center">
      {infos.map((info, index) => (
        <Fragment key={[info.header, info.subHeader, info.tertiaryHeader].join('_')}>
          <RibbonInfo {...info} variant={variant} headerVariant={headerVariant ?? 'small'} />
          {index < infos.length - 1 && !isEnlarged ? (
            <Box justifyContent="center" marginHorizontal="xs">
              <Divider horizontal={false} length={36} color="gray400" />
            </Box>
          ) : null}
        </Fragment>
      ))}
    </Box>
  );
}

/** One figure of an offer with what it stands for. */
function RibbonInfo(props: RibbonInfoData & RibbonLook) {
  const {
    headerIcon,
    header,
    headerColor = 'contentPrimary',
    headerVariant = 'large',
    subHeader,
    tertiaryHeader,
    tertiaryHeaderColor = 'contentTertiary',
    testID,
    variant = 'headerOnTop',
    subHeaderColor = variant === 'headerOnTop' ? 'contentPrimary' : 'contentTertiary',
  } = props;
  const { ribbonVariants } = useDesignTheme();
  const isLarge = headerVariant === 'large';
  const isEmpty = !header && !headerIcon;
  return (
    <Box
      {...ribbonVariants[variant]}
      alignItems="center"
      minWidth={64}
      flexGrow={1}
      testID={testID}
    >
      <Box flexDirection="row" alignItems="center">
        {headerIcon ? (
          <Box marginEnd={header ? 'tiny' : undefined}>
            <VANTUIcon name={headerIcon} size={isLarge ? 'mxl' : 'xl'} color={headerColor} />
          </Box>
        ) : null}
        {header || isEmpty ? (
          <Text
            variant={isLarge ? 'title-4x-bold' : 'title-xl-bold'}
            color={isEmpty ? 'contentTertiary' : headerColor}
          >
            {isEmpty ? '---' : header}
          </Text>
        ) : null}
      </Box>
      {subHeader ? (
        <Text variant="eyebrow-micro-semibold" color={subHeaderColor}>
          {subHeader}
        </Text>
      ) : null}
      {tertiaryHeader ? (
        <Text variant="title-xs-regular" color={tertiaryHeaderColor}>
          {tertiaryHeader}
        </Text>
      ) : null}
    </Box>
  );
}
