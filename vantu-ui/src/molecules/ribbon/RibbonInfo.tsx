import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import type { ColorKey } from '../../theme/colors';
import type { RIBBONS } from '../../theme/ribbons';
import { useDesignTheme } from '../../theme/useDesignTheme';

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

export interface RibbonLook {
  variant?: keyof typeof RIBBONS.ribbonVariants;
  headerVariant?: 'large' | 'small';
}

/** One figure of an offer with what it stands for. */
export function RibbonInfo(props: RibbonInfoData & RibbonLook) {
  const { headerIcon, header, headerColor = 'contentPrimary', headerVariant = 'large' } = props;
  const { subHeader, tertiaryHeader, tertiaryHeaderColor = 'contentTertiary', testID } = props;
  const { variant = 'headerOnTop' } = props;
  const { subHeaderColor = variant === 'headerOnTop' ? 'contentPrimary' : 'contentTertiary' } =
    props;
  const { ribbonVariants } = useDesignTheme();
  const isLarge = headerVariant === 'large';
  const isEmpty = !header && !headerIcon;
  return (
    <Box
      {...ribbonVariants[variant]}
      alignItems="center"
      minWidth={92}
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
