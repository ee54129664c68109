import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import { getKitString } from '../../strings/getKitString';
import type { ColorKey } from '../../theme/colors';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { KeypadDivider } from './KeypadDivider';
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
  const { label, onPress, borderVertical, borderHorizontal, analytics, testID } = props;
  const { colors } = useDesignTheme();
  const line = [colors[props.borderPrimary], colors[props.borderSecondary]] as const;
  return (
    <PressableContainer
      flex={1}
      alignItems="center"
      justifyContent="center"
      backgroundColor={props.backgroundColor}
      accessibilityLabel={SPOKEN_LABELS[label] ?? label}
      analytics={analytics}
      testID={testID}
      onPress={() => onPress(label)}
      onTouchStart={props.onTouchStart}
      onTouchEnd={props.onTouchEnd}
      onTouchCancel={props.onTouchCancel}
    >
      {({ pressed }: { pressed: boolean }) => (
        <>
          <Text
            variant="title-xl-medium"
            color={pressed ? props.contentColorPressed : props.contentColor}
          >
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
