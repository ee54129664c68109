/*
 * Draws two groups of round swatches, icons above and colours below, and reports a press by its
 * index. It keeps no state: the parent stores the picks and passes them back in. The picked colour
 * tints all the icons, so a press in the lower group redraws the upper one. Both groups share one
 * swatch, which handles the ring, the ground and what a screen reader is told.
 */
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import type { IconName } from 'vantu-ui/icons/icons';
import { type ColorKey, getColorAccessibilityLabel } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface GoalIconPickerProps {
  iconData: { id: string; name: IconName; accessibilityLabel: string }[];
  colorData: { id: string; color: ColorKey }[];
  /** Places in the lists. */
  selectedIcon: number;
  selectedColor: number;
  onSelectIcon: (index: number) => void;
  onSelectColor: (index: number) => void;
  testID: string;
}

const ICON_WELL = 36;
const COLOR_WELL = 30;

/** Lets the customer pick a goal's icon, drawn in the colour that is picked below. */
export function GoalIconPicker(props: GoalIconPickerProps) {
  const { iconData, colorData, selectedIcon, selectedColor, testID, onSelectIcon, onSelectColor } =
    props;
  // An index outside the list gives undefined, and the icons and their ring are then drawn without
  // a colour from here.
  const color = colorData[selectedColor]?.color;
  // Sets the width of each cell: six in a row take about 16.7% each, four take 25%. The percentage
  // keeps the columns aligned in a last row that isn't full.
  const iconsInARow = useIsEnlarged() ? 4 : 6;
  return (
    <Box testID={testID}>
      <Box
        flexDirection="row"
        flexWrap="wrap"
        role="group"
        aria-label={templateTs1('savePocketGoalIconsLabel')}
        style={{ rowGap: 12 }}
      >
        {iconData.map(({ id, name, accessibilityLabel }, index) => (
          <Box key={id} width={`${100 / iconsInARow}%`} alignItems="center">
            <Swatch
              size={ICON_WELL}
              color={color}
              isSelected={index === selectedIcon}
              isFilled
              label={accessibilityLabel}
              onPress={() => onSelectIcon(index)}
              testID={`${testID}-icon-${id}`}
            >
              <VANTUIcon name={name} color={color} />
            </Swatch>
          </Box>
        ))}
      </Box>
      <Box height={1} marginVertical="l" backgroundColor="borderPrimary" />
      <Box
        flexDirection="row"
        flexWrap="wrap"
        justifyContent="center"
        gap="m"
        role="group"
        aria-label={templateTs1('savePocketGoalColorsLabel')}
      >
        {colorData.map((entry, index) => {
          const isSelected = index === selectedColor;
          // Leaves the same gap around the dot in both states. Unpicked, 24 in a well of 30 leaves
          // 3 on each side; picked, the ring takes 2 from each side, so 20 in the remaining 26
          // leaves 3 again.
          const side = isSelected ? 20 : 24;
          return (
            <Swatch
              key={entry.id}
              size={COLOR_WELL}
              color={entry.color}
              isSelected={isSelected}
              isFilled={isSelected}
              label={getColorAccessibilityLabel(entry.color)}
              onPress={() => onSelectColor(index)}
              testID={`${testID}-color-${entry.id}`}
            >
              <Box
                width={side}
                height={side}
                borderRadius={side / 2}
                backgroundColor={entry.color}
              />
            </Swatch>
          );
        })}
      </Box>
    </Box>
  );
}

interface SwatchProps {
  size: number;
  /** Of the ring around what is picked. */
  color?: ColorKey;
  isSelected: boolean;
  /** Stands on a ground of its own. */
  isFilled: boolean;
  label: string;
  onPress: () => void;
  children: ReactNode;
  testID: string;
}

/**
 * The remaining props, which are the press handler, the children and the test id, are spread onto
 * the container. Its width and height are fixed and the ring is drawn inside them, so picking a
 * swatch doesn't move its neighbours. The hit slop adds 6 on each side, which makes a colour well
 * of 30 react over 42.
 */
function Swatch({ size, color, isSelected, isFilled, label, ...props }: SwatchProps) {
  return (
    <PressableContainer
      width={size}
      height={size}
      borderRadius={size / 2}
      alignItems="center"
      justifyContent="center"
      backgroundColor={isFilled ? 'backgroundSecondary' : undefined}
      borderWidth={isSelected ? 2 : 0}
      borderColor={color}
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ selected: isSelected }}
      aria-pressed={isSelected}
      hitSlop={6}
      {...props}
    />
  );
}
