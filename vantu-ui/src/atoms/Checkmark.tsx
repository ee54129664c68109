import { type AnalyticsPair, useToggleTrack } from '../analytics/AnalyticsContext';
import { useHapticSoftPressHandler } from '../haptics/hapticHooks';
import type { ColorKey } from '../theme/colors';
import { getProductColor } from '../theme/getProductColor';
import type { ProductName } from '../theme/productNames';
import { OWN_COLORS } from '../theme/styles';
import { useDesignTheme } from '../theme/useDesignTheme';
import { PressableContainer, type PressableContainerProps } from './PressableContainer';
import { VANTUIcon } from './VANTUIcon';

type CheckmarkVariant = 'radio' | 'box' | 'isolated';

export interface CheckmarkProps {
  selected: boolean;
  onChange?: (selected: boolean) => void;
  disabled?: boolean;
  variant?: CheckmarkVariant;
  analytics: AnalyticsPair;
  product?: ProductName;
  hapticFeedback?: boolean;
  accessibilityLabel?: string;
  /** Stands in a larger control that says the choice and has the focus; presses still work. */
  isPartOfControl?: boolean;
  testID?: string;
}

const REST_BORDER: Record<CheckmarkVariant, ColorKey | undefined> = {
  radio: 'borderInputPrimary',
  box: 'borderInputSecondary',
  isolated: undefined,
};

/** A radio button, a check box or a bare check mark; whoever shows it keeps the choice. */
export default function Checkmark(props: CheckmarkProps) {
  const {
    selected,
    onChange,
    disabled,
    variant = 'radio',
    analytics,
    testID,
    product = 'Brand',
    hapticFeedback = true,
    accessibilityLabel,
    isPartOfControl,
  } = props;
  const trackToggle = useToggleTrack(analytics);
  const accent = getProductColor({ product, variant: 'Primary' }).themeColorKey;
  const isFilled = selected && variant !== 'isolated';
  const press = useHapticSoftPressHandler(hapticFeedback, () => {
    onChange?.(!selected);
    trackToggle(!selected);
  });
  const semantics: Partial<CheckmarkBoxProps> = isPartOfControl
    ? { accessible: false }
    : {
        accessibilityRole: variant === 'radio' ? 'radio' : 'checkbox',
        accessibilityLabel,
        accessibilityState: { checked: selected, disabled },
        'aria-checked': selected,
      };
  return (
    <CheckmarkBox
      variant={variant}
      {...semantics}
      disabled={disabled}
      backgroundColor={isFilled ? accent : undefined}
      borderColor={isFilled ? accent : REST_BORDER[variant]}
      style={isFilled && OWN_COLORS}
      onPress={press}
      testID={testID}
    >
      {selected && (
        <VANTUIcon
          name="GenericCheck"
          size="l"
          color={isFilled ? 'backgroundPrimary' : accent}
          testID={`${testID}-selected-icon`}
        />
      )}
    </CheckmarkBox>
  );
}

type CheckmarkBoxProps = PressableContainerProps & { variant: CheckmarkVariant };

function CheckmarkBox({ variant, ...rest }: CheckmarkBoxProps) {
  const { checkmarkBoxVariants } = useDesignTheme();
  return (
    <PressableContainer
      {...checkmarkBoxVariants.defaults}
      {...checkmarkBoxVariants[variant]}
      {...rest}
    />
  );
}
