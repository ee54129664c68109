import { createRestyleComponent, createVariant } from '@shopify/restyle';
import type { ComponentType, PropsWithChildren, ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Box } from '../../atoms/Box';
import { Spacer } from '../../atoms/Spacer';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import { IconButton } from '../../molecules/button/IconButton';
import { getKitString } from '../../strings/getKitString';
import type { ProductName } from '../../theme/productNames';

const Card = createRestyleComponent(
  [createVariant({ themeKey: 'dialogVariants' }) as never],
  View,
) as unknown as ComponentType<PropsWithChildren>;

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

export function DialogCard(props: DialogCardProps) {
  const { icon, product = 'Brand', onCloseButton, closeButtonAnalytics, testID, children } = props;
  return (
    <Card>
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

const styles = StyleSheet.create({ content: { alignSelf: 'stretch', flexGrow: 0 } });
