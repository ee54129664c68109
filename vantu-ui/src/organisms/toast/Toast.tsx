/*
 * Draws a toast as a row of icon, text and closing sign inside `ToastWrapper`, which is handed the
 * id, the swipe setting and the callbacks. Closing and dismissing are each tracked with the same
 * analytics pair before the owner is told.
 */
import { createRestyleComponent, createVariant, type VariantProps } from '@shopify/restyle';
import type { ComponentType, PropsWithChildren, ReactElement } from 'react';
import { View } from 'react-native';
import {
  type AnalyticsPair,
  useClickTrack,
  useDismissTrack,
} from '../../analytics/AnalyticsContext';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { ProductName } from '../../theme/productNames';
import type { Theme } from '../../theme/vantuThemeConfig';
import { ToastWrapper } from './ToastWrapper';

/**
 * Takes its look from the theme's `toastVariants` by the `variant` prop. The casts narrow what
 * callers may pass to that prop and children.
 */
const ToastBox = createRestyleComponent(
  [createVariant({ themeKey: 'toastVariants' }) as never],
  View,
) as unknown as ComponentType<PropsWithChildren<VariantProps<Theme, 'toastVariants'>>>;

export interface ToastProps {
  id: string;
  header: string;
  subheader?: string;
  /** Bears a warning sign in place of the check mark. */
  isFailure?: boolean;
  /** In place of the check mark in the product's colour. */
  icon?: ReactElement;
  /** In place of the close cross; null for none. */
  rightIcon?: ReactElement | null;
  variant?: 'default' | 'green';
  product?: ProductName;
  analytics: AnalyticsPair;
  swipeEnabled?: boolean;
  onClose: () => void;
  onDismiss?: () => void;
  testID?: string;
}

/**
 * An icon passed in wins over `isFailure`, and `product` colours only the built-in icon. An empty
 * `subheader` counts as none: no second line is drawn and the closing sign is centred beside the
 * header. That sign has no press handler here; closing comes through the wrapper.
 */
export function Toast(props: ToastProps) {
  const {
    id,
    header,
    subheader,
    isFailure,
    icon,
    rightIcon,
    analytics,
    swipeEnabled,
    testID,
    variant = 'default',
    product = 'Brand',
    onClose,
    onDismiss,
  } = props;
  const trackClick = useClickTrack(analytics);
  const trackDismiss = useDismissTrack(analytics);
  // Colours the header and subheader alike; the built-in cross keeps `primaryA` in both variants.
  const color = variant === 'green' ? 'accentGDark' : 'primaryA';
  // Cut short, news of a payment wouldn't say what became of it.
  const text = { color, numberOfLines: 6 } as const;
  return (
    <ToastWrapper
      id={id}
      onClose={() => {
        // Tracked first, so the click is recorded even if the owner's callback throws.
        trackClick();
        onClose();
      }}
      onDismiss={() => {
        // A dismissal is tracked even when the owner gave no `onDismiss`.
        trackDismiss();
        onDismiss?.();
      }}
      swipeEnabled={swipeEnabled}
      testID={testID}
    >
      <ToastBox variant={variant}>
        <Box alignSelf="flex-start">
          {icon ?? (
            <VANTUIcon
              name={isFailure ? 'GenericWarningCircle' : 'GenericCheckCircle'}
              size="xl"
              product={product}
              testID={`${testID}-left-icon`}
            />
          )}
        </Box>
        <Box flex={1} justifyContent="center">
          <Text {...text} variant="title-s-bold" testID={`${testID}-header`}>
            {header}
          </Text>
          {subheader ? (
            <Text
              {...text}
              variant="title-xs-regular"
              marginTop="tiny"
              testID={`${testID}-subheader`}
            >
              {subheader}
            </Text>
          ) : null}
        </Box>
        {rightIcon === null ? null : (
          <Box alignSelf={subheader ? 'flex-start' : 'center'}>
            {rightIcon ?? (
              <VANTUIcon
                name="GenericClose"
                size="l"
                color="primaryA"
                testID={`${testID}-right-icon`}
              />
            )}
          </Box>
        )}
      </ToastBox>
    </ToastWrapper>
  );
}
