import { isValidElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Box, type BoxProps } from '../../atoms/Box';
import { PressableContainer } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';
import { GradientBox } from '../GradientBox';
import { PillFrame } from './PillFrame';
import { FILTER_PILL_HEIGHT } from './pillHeight';
import { sayPressed } from './sayPressed';

export interface PillProps extends Omit<BoxProps, 'children' | 'style'> {
  text: string;
  leftNode?: ReactNode;
  /** How an active pill is let go of: a mark, or a button of its own. */
  rightNode?: ReactNode;
  isActive?: boolean;
  onPress?: () => void;
  analytics?: AnalyticsPair;
  height?: number;
  enableAnimation?: boolean;
  enableShadow?: boolean;
  activeBgColor?: ColorKey;
}

const background = { borderRadius: 20, style: StyleSheet.absoluteFill };

const isPadding = ([key]: [string, unknown]) => key.startsWith('padding');

const isButton = (node: ReactNode) =>
  isValidElement<{ onPress?: unknown }>(node) && Boolean(node.props.onPress);

/** A filter that is on or off. */
export function Pill(props: PillProps) {
  const {
    text,
    leftNode,
    rightNode,
    isActive = false,
    onPress,
    analytics,
    testID,
    ...rest
  } = props;
  const { height = FILTER_PILL_HEIGHT, enableAnimation, enableShadow, ...others } = rest;
  const { activeBgColor = 'backgroundTertiary', ...box } = others;
  const entries = Object.entries(box);
  const paddings = Object.fromEntries(entries.filter(isPadding));
  const outer = Object.fromEntries(entries.filter((entry) => !isPadding(entry)));
  const mark = isActive ? rightNode : null;
  const hasOwnButton = isButton(mark);
  return (
    <PillFrame
      isActive={isActive}
      enableAnimation={enableAnimation}
      enableShadow={enableShadow}
      height={height}
      {...outer}
    >
      {(pressEvents) => (
        <>
          {isActive ? (
            <Box {...background} backgroundColor={activeBgColor} />
          ) : (
            <GradientBox {...background} colors="pillInactive" />
          )}
          <PressableContainer
            {...pressEvents}
            {...sayPressed(isActive)}
            onPress={onPress}
            analytics={analytics}
            testID={testID}
            flexDirection="row"
            alignItems="center"
            gap="xs"
            height="100%"
            paddingHorizontal="s"
            {...paddings}
          >
            {leftNode}
            <Text
              variant="title-xs-medium"
              color={isActive ? 'contentPrimary' : 'contentSecondary'}
            >
              {text}
            </Text>
            {hasOwnButton ? null : mark}
          </PressableContainer>
          {hasOwnButton ? mark : null}
        </>
      )}
    </PillFrame>
  );
}
