import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { OWN_COLORS } from 'vantu-ui/theme/styles';

export interface QuickAmount {
  /** Dollars; no two options have the same. */
  value: number;
  label: string;
  /** What the amount is, such as what is due. */
  secondaryLabel?: string;
  selected?: boolean;
  disabled?: boolean;
}

interface QuickAmountSelectorProps<Option extends QuickAmount> {
  options: readonly Option[];
  onOptionPress: (option: Option) => void;
  /** What was chosen is on its way. */
  isDisabled?: boolean;
  /** Of the selected option's border. */
  highlightColor?: ColorKey;
  showCustomOption?: boolean;
  customOptionLabel?: string;
  /** The amount is one of the customer's own. */
  customOptionSelected?: boolean;
  onCustomOptionPress?: () => void;
  /** Puts the custom option beside the others instead of below them. */
  customOptionInline?: boolean;
  /** What the options are for, to a screen reader. */
  accessibilityLabel?: string;
  testID: string;
}

/** More of them don't fit beside each other on a small phone. */
const MOST_IN_A_ROW = 3;

/** Amounts to choose from by one press, and the way to another one. */
export function QuickAmountSelector<Option extends QuickAmount>(
  props: QuickAmountSelectorProps<Option>,
) {
  const {
    options,
    onOptionPress,
    isDisabled,
    highlightColor = 'accentA',
    testID,
    showCustomOption = true,
    customOptionLabel,
    customOptionInline,
    customOptionSelected,
    onCustomOptionPress,
    accessibilityLabel,
  } = props;
  const count = options.length + (showCustomOption && customOptionInline ? 1 : 0);
  const width = count > MOST_IN_A_ROW ? '45%' : '0%';
  const hasNotes = options.some(({ secondaryLabel }) => secondaryLabel);
  const custom = showCustomOption ? (
    <AmountButton
      label={customOptionLabel ?? ''}
      isSelected={customOptionSelected === true}
      disabled={isDisabled}
      highlightColor={highlightColor}
      width={width}
      onPress={onCustomOptionPress}
      analytics={['CustomAmountButton', { label: customOptionLabel }]}
      testID={`${testID}-custom-amount-button`}
    />
  ) : null;
  return (
    <Box gap="xs" role="radiogroup" aria-label={accessibilityLabel} testID={testID}>
      <Box flexDirection="row" flexWrap="wrap" gap="xs">
        {options.map((option) => (
          <AmountButton
            key={option.value}
            label={option.label}
            secondaryLabel={option.secondaryLabel}
            isAtTop={hasNotes}
            isSelected={option.selected === true}
            disabled={isDisabled || option.disabled}
            highlightColor={highlightColor}
            width={width}
            onPress={() => onOptionPress(option)}
            analytics={['AmountButton', { value: option.value, label: option.label }]}
            testID={`${testID}-amount-button-${option.value}`}
          />
        ))}
        {customOptionInline ? custom : null}
      </Box>
      {custom && !customOptionInline ? <Box flexDirection="row">{custom}</Box> : null}
    </Box>
  );
}

interface AmountButtonProps {
  label: string;
  secondaryLabel?: string;
  /** Keeps the amounts of a row on one line, however long what is said of them. */
  isAtTop?: boolean;
  isSelected: boolean;
  disabled?: boolean;
  highlightColor: ColorKey;
  width: '45%' | '0%';
  onPress?: () => void;
  analytics: AnalyticsPair;
  testID: string;
}

const MIN_HEIGHT = 60;
/** On an enlarged page, fewer stand in a row. */
const MIN_WIDTH = 84;

function AmountButton(props: AmountButtonProps) {
  const {
    label,
    secondaryLabel,
    isSelected,
    disabled = false,
    highlightColor,
    testID,
    onPress,
    analytics,
    width,
    isAtTop,
  } = props;
  const color = disabled ? 'contentDisabled' : undefined;
  return (
    <PressableContainer
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected, disabled }}
      aria-checked={isSelected}
      accessibilityLabel={[label, secondaryLabel].filter(Boolean).join(', ')}
      disabled={disabled}
      onPress={onPress}
      analytics={analytics}
      flexGrow={1}
      flexBasis={width}
      minHeight={MIN_HEIGHT}
      minWidth={MIN_WIDTH}
      alignItems="center"
      justifyContent={isAtTop ? 'flex-start' : 'center'}
      paddingVertical="xs"
      paddingHorizontal="tiny"
      borderRadius={16}
      borderWidth={2}
      borderColor={isSelected ? highlightColor : 'borderPrimary'}
      backgroundColor="backgroundPrimary"
      style={isSelected && OWN_COLORS}
      testID={testID}
    >
      <Text
        variant="title-s-bold"
        color={color}
        textAlign="center"
        numberOfLines={1}
        adjustsFontSizeToFit
      >
        {label}
      </Text>
      {secondaryLabel ? (
        <Text
          variant="title-xs-regular"
          color={color ?? 'contentSecondary'}
          textAlign="center"
          numberOfLines={2}
        >
          {secondaryLabel}
        </Text>
      ) : null}
    </PressableContainer>
  );
}
