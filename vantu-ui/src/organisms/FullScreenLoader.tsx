import { type ReactNode, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../atoms/Box';
import { VANTUIcon } from '../atoms/VANTUIcon';
import type { IconName } from '../icons/icons';
import { CopyHeader } from '../molecules/CopyHeader';
import { LoaderDots } from '../molecules/LoaderDots';
import { Modal } from '../overlay/Modal';
import type { BackdropVariant } from '../overlay/ModalLayers';
import { useKeyHold } from '../overlay/useKeyHold';
import type { ColorKey } from '../theme/colors';

const ABOVE_ALL = 1000;

export interface FullScreenLoaderProps {
  visible: boolean;
  variant: BackdropVariant;
  headline?: string;
  subheadline?: string;
  iconName?: IconName;
  iconColor?: ColorKey;
  withLoaderDots?: boolean;
  testID?: string;
}

export function FullScreenLoader(props: FullScreenLoaderProps) {
  const {
    visible,
    variant,
    headline,
    subheadline,
    iconName,
    testID,
    iconColor = 'primaryA',
    withLoaderDots = true,
  } = props;
  useKeyHold(visible);
  // Only the shade fades out: words would lie over those that say how it ended.
  const [hasShade, setHasShade] = useState(visible);
  useLayoutEffect(() => setHasShade(visible), [visible]);
  return (
    <Modal
      visible={visible || hasShade}
      variant={variant}
      centerContent
      presentationType="LOADER"
      zIndex={ABOVE_ALL}
      persistKeyboard={variant !== 'opaque'}
      testID={testID}
    >
      {visible ? (
        <LoaderCard isShown={variant === 'translucent'}>
          {iconName ? (
            <VANTUIcon name={iconName} size="xxl" color={iconColor} testID="fs-loader-icon" />
          ) : null}
          {withLoaderDots && variant !== 'transparent' ? (
            <Box paddingHorizontal="xl" paddingBottom="m">
              <LoaderDots size={20} variant={iconColor} testID="fs-loader-animation" />
            </Box>
          ) : null}
          {headline ? (
            <Box paddingHorizontal="xxl" paddingBottom="m">
              <CopyHeader
                title={headline}
                subtitle={subheadline}
                titleVariant="title-m-bold-corvel"
                subtitleVariant="body-s-regular"
                alignCenter
                testID={`${testID}-full-screen-loader-copy`}
              />
            </Box>
          ) : null}
        </LoaderCard>
      ) : null}
    </Modal>
  );
}

/** Keeps the dots and words apart from the page or sheet that shines through behind them. */
const LoaderCard = ({ isShown, children }: { isShown: boolean; children: ReactNode }) =>
  isShown ? (
    <Box
      alignItems="center"
      marginHorizontal="m"
      paddingTop="xl"
      paddingBottom="s"
      borderRadius={16}
      backgroundColor="backgroundTertiary"
      style={styles.card}
    >
      {children}
    </Box>
  ) : (
    children
  );

// A sheet below it is nearly as dark as the shade.
const styles = StyleSheet.create({ card: { boxShadow: '0px 8px 32px rgba(0, 0, 0, 0.6)' } });
