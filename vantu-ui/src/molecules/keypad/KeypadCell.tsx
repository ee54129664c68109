import { StyleSheet } from 'react-native';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { GradientView } from '../../atoms/GradientView';
import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import { getKitString } from '../../text/getKitString';
import type { ColorKey } from '../../theme/colors';
import { useDesignTheme } from '../../theme/useDesignTheme';
import type { HorizontalPosition, VerticalPosition } from './keypadDividers';

type TouchHandlers = Pick<PressableContainerProps, 'onTouchCancel' | 'onTouchEnd' | 'onTouchStart'>;

interface KeypadCellProps extends TouchHandlers {
  label: string;
  onPress: (label: string) => void;
  borderVertical: VerticalPosition;
  borderHorizontal: HorizontalPosition;
  backgroundColor: ColorKey;
  contentColor: ColorKey;
  contentColorPressed: ColorKey;
  borderPrimary: ColorKey;
  borderSecondary: ColorKey;
  analytics?: AnalyticsPair;
  testID?: string;
}

const SPOKEN_LABELS: Record<string, string | undefined> = {
  '‹': getKitString('keypadDelete'),
  '.': getKitString('keypadPoint'),
};

const FADES = {
  top: 'atStart',
  left: 'atStart',
  center: 'nowhere',
  bottom: 'atEnd',
  right: 'atEnd',
} as const;

export function KeypadCell(props: KeypadCellProps) {
  const {
    label,
    onPress,
    borderVertical,
    borderHorizontal,
    analytics,
    testID,
    borderPrimary,
    borderSecondary,
    backgroundColor,
    onTouchStart,
    onTouchEnd,
    onTouchCancel,
    contentColorPressed,
    contentColor,
  } = props;
  const { colors } = useDesignTheme();
  const line = [colors[borderPrimary], colors[borderSecondary]] as const;
  return (
    <PressableContainer
      flex={1}
      alignItems="center"
      justifyContent="center"
      backgroundColor={backgroundColor}
      accessibilityLabel={SPOKEN_LABELS[label] ?? label}
      analytics={analytics}
      testID={testID}
      onPress={() => onPress(label)}
      onTouchStart={onTouchStart}
      onTouchEnd={onTouchEnd}
      onTouchCancel={onTouchCancel}
      style={styles.key}
    >
      {({ pressed }: { pressed: boolean }) => (
        <>
          <Text variant="title-xl-medium" color={pressed ? contentColorPressed : contentColor}>
            {label}
          </Text>
          {borderVertical === 'none' ? null : (
            <KeypadDivider side="right" fades={FADES[borderVertical]} colors={line} />
          )}
          {borderHorizontal === 'none' ? null : (
            <KeypadDivider side="bottom" fades={FADES[borderHorizontal]} colors={line} />
          )}
        </>
      )}
    </PressableContainer>
  );
}

interface KeypadDividerProps {
  /** Beside the key or under it. */
  side: 'right' | 'bottom';
  /** At the keypad's edge the line fades into the second colour. */
  fades: 'atStart' | 'atEnd' | 'nowhere';
  colors: readonly [line: string, edge: string];
}

const ACROSS = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

/** One key's piece of a line between the keys. */
function KeypadDivider({ side, fades, colors: [line, edge] }: KeypadDividerProps) {
  return (
    <GradientView
      style={[styles.divider, side === 'right' ? styles.right : styles.bottom]}
      colors={[fades === 'atStart' ? edge : line, fades === 'atEnd' ? edge : line]}
      {...(side === 'bottom' && ACROSS)}
    />
  );
}

const styles = StyleSheet.create({
  // The keys beside and below would cover a frame that is drawn around this one.
  key: { outlineOffset: -4 },
  divider: { position: 'absolute', right: 0, bottom: 0, pointerEvents: 'none' },
  right: { top: 0, width: 1 },
  bottom: { left: 0, height: 1 },
});
