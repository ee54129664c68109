import { createRestyleComponent, createVariant } from '@shopify/restyle';
import type { ComponentType, PropsWithChildren, ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { useAccessibilityFocus } from '../../accessibility/useAccessibilityFocus';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Box } from '../../atoms/Box';
import { Spacer } from '../../atoms/Spacer';
import { Text, type TextProps } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import { IconButton } from '../../molecules/button/IconButton';
import { DialogLayer } from '../../overlay/DialogLayer';
import { useEndsWaiting } from '../../overlay/useEndsWaiting';
import { getKitString } from '../../text/getKitString';
import type { ProductName } from '../../theme/productNames';
import { useToastsAboveCard } from '../toast/toastFloor';

export interface DialogCardProps {
  /** The name of an icon, or an element in its place. */
  icon?: IconName | ReactElement;
  product?: ProductName;
  /** Run by the close cross, which shows only with it. */
  onCloseButton?: () => void;
  closeButtonAnalytics?: AnalyticsPair;
  testID?: string;
  children: ReactNode;
}

export interface DialogProps extends DialogCardProps {
  visible: boolean;
  /** What the dialog is about, for the screen reader. */
  accessibilityLabel?: string;
  /** Of two dialogs on a phone the one with the higher number lies above. */
  zIndex?: number;
  /** What the back button or the Escape key does, unless they work as the close cross. */
  onRequestClose?: () => void;
}

/** A card over the shaded screen. */
export function Dialog(props: DialogProps) {
  const { visible, accessibilityLabel, zIndex, onRequestClose, ...card } = props;
  return (
    <DialogLayer
      visible={visible}
      onRequestClose={onRequestClose ?? card.onCloseButton}
      accessibilityLabel={accessibilityLabel}
      zIndex={zIndex}
      testID={card.testID}
    >
      <DialogCard {...card} />
    </DialogLayer>
  );
}

const Card = createRestyleComponent(
  [createVariant({ themeKey: 'dialogVariants' }) as never],
  View,
) as unknown as ComponentType<PropsWithChildren<Pick<ViewProps, 'onLayout'>>>;

export function DialogCard(props: DialogCardProps) {
  const { icon, product = 'Brand', onCloseButton, closeButtonAnalytics, testID, children } = props;
  const onLayout = useToastsAboveCard();
  useEndsWaiting();
  return (
    <Card onLayout={onLayout}>
      <ScrollView style={styles.content}>
        {typeof icon === 'string' ? (
          <Box alignItems="center">
            <VANTUIcon name={icon} size="xxl" product={product} testID={`${testID}-icon`} />
          </Box>
        ) : (
          icon
        )}
        <Spacer vertical={icon || onCloseButton ? 'm' : 'none'} />
        {children}
      </ScrollView>
      {onCloseButton ? (
        <Box position="absolute" top={0} right={0} padding="s">
          <IconButton
            icon="GenericClose"
            iconColor="contentTertiary"
            iconSize="l"
            hitSlop={10}
            accessibilityLabel={getKitString('close')}
            analytics={closeButtonAnalytics}
            onPress={onCloseButton}
            testID={`${testID}-close-button`}
          />
        </Box>
      ) : null}
    </Card>
  );
}

/** The screen reader begins a dialog with its title, once the dialog itself has taken the focus. */
export function DialogTitle(props: TextProps) {
  const ref = useAccessibilityFocus({ delayMs: 1 });
  return (
    <Text
      ref={ref}
      accessibilityRole="header"
      variant="title-m-medium"
      textAlign="center"
      {...props}
    />
  );
}

const styles = StyleSheet.create({ content: { alignSelf: 'stretch', flexGrow: 0 } });
