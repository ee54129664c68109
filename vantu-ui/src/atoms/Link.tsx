import { Platform, type PressableStateCallbackType } from 'react-native';
import type { ColorKey } from '../theme/colors';
import { getProductColor, type ProductShade } from '../theme/getProductColor';
import type { ProductName } from '../theme/productNames';
import { PressableContainer, type PressableContainerProps } from './PressableContainer';
import { Text, type TextProps } from './Text';

type LinkProps = Pick<
  PressableContainerProps,
  'accessibilityRole' | 'analytics' | 'onPress' | 'pointerEvents' | 'testID'
> &
  Pick<TextProps, 'skeleton' | 'skeletonOptions' | 'variant'> & {
    label: string;
    /** Says more than the label where several links have the same one. */
    accessibilityLabel?: string;
    disabled?: boolean;
    product?: ProductName;
    testOnly_hovered?: boolean;
    testOnly_pressed?: boolean;
  };

const TOUCH_MARGIN = { top: 8, bottom: 8, left: 12, right: 12 };

/** A text of its own that is pressed. `InlineLink` stands within a sentence. */
export function Link(props: LinkProps) {
  const {
    label,
    accessibilityLabel = label,
    disabled = false,
    product = 'Brand',
    variant = 'title-xs-medium',
    accessibilityRole = 'button',
    skeleton,
    skeletonOptions,
    testID,
    ...rest
  } = props;
  const shade = (name: ProductShade) => getProductColor({ product, variant: name }).themeColorKey;
  const colorOf = (state: PressableStateCallbackType & { hovered?: boolean }): ColorKey => {
    if (disabled) return 'contentDisabled';
    if (state.pressed) return shade('Dark');
    return shade(state.hovered ? 'Light' : 'Primary');
  };
  return (
    <PressableContainer
      accessibilityRole={accessibilityRole}
      accessibilityLabel={getLinkAccessibilityLabel(accessibilityLabel)}
      accessibilityState={{ disabled }}
      disabled={disabled}
      hitSlop={TOUCH_MARGIN}
      testID={testID && `${testID}-link`}
      {...rest}
    >
      {(state) => (
        <Text
          variant={variant}
          color={colorOf(state)}
          skeleton={skeleton}
          skeletonOptions={skeletonOptions}
          testID={`${testID}-text`}
        >
          {label}
        </Text>
      )}
    </PressableContainer>
  );
}

/** Tells links from the texts around them when they are read aloud. In a browser their role does. */
export const getLinkAccessibilityLabel = (label: string) =>
  Platform.OS === 'web' ? label : `${label}, link`;
