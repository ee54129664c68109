/*
 * Lays out up to three lines of text with an optional node to their right and an optional border
 * below. A line appears when it has content or is loading; the inner helper `line` works out its
 * loading state, placeholder width and test id. `customTitle` and `customSubheader` take the place
 * of their lines altogether, loading state included.
 */
import type { ReactNode } from 'react';
import type { AccessibilityRole } from 'react-native';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { useIsEnlarged } from '../hooks/useIsEnlarged';
import type { ColorKey } from '../theme/colors';
import type { TextVariant } from '../theme/typography';

/**
 * These names also end the test ids of the lines, as in `header-title`.
 */
type Line = 'eyebrow' | 'title' | 'subheader';

interface HeaderProps {
  eyebrow?: ReactNode;
  eyebrowAccessibilityLabel?: string;
  eyebrowAccessibilityRole?: AccessibilityRole;
  title?: ReactNode;
  /**
   * Anything but null or undefined replaces the title, so `false` hides it even when `title` is
   * given.
   */
  customTitle?: ReactNode;
  /**
   * Gives way to `italic`, which has title variants of its own.
   */
  titleVariant?: 'inter' | 'corvel';
  /** Strikes through what was declined or cancelled. */
  titleLineThrough?: boolean;
  titleAccessibilityRole?: AccessibilityRole;
  subheader?: ReactNode;
  customSubheader?: ReactNode;
  /** Marks what is still pending. */
  italic?: boolean;
  rightNode?: ReactNode;
  border?: boolean;
  borderColor?: ColorKey;
  /**
   * On its own it makes all three lines load, and `skeletonLabels` narrows that down. Without it
   * the labels have no effect.
   */
  skeleton?: boolean;
  /** The lines that load. */
  skeletonLabels?: readonly Line[];
  testID?: string;
}

const ALL_LINES: readonly Line[] = ['eyebrow', 'subheader', 'title'];

/** Heads a detail screen, a sheet or a chart with a name or a figure and what it belongs to. */
export function Header(props: HeaderProps) {
  const {
    eyebrow,
    title,
    titleLineThrough,
    subheader,
    italic,
    border,
    testID,
    borderColor = 'borderPrimary',
    skeletonLabels = ALL_LINES,
    skeleton,
    eyebrowAccessibilityLabel,
    eyebrowAccessibilityRole,
    customTitle,
    titleAccessibilityRole,
    customSubheader,
    rightNode,
  } = props;
  // Shared by the eyebrow and the title, except that a struck-through title takes
  // `contentSecondary` in either case.
  const color = italic ? 'contentSecondary' : 'contentPrimary';
  // An amount keeps to one line.
  const titleSize = useIsEnlarged() ? 'l' : 'xxl';
  // Builds the props spread on a line's `Text`. With `skeleton` and the labels `['title']`, the
  // title loads at half the width while a given subheader shows its text.
  const line = (name: Line, skeletonWidth: `${number}%`) => ({
    skeleton: Boolean(skeleton) && skeletonLabels.includes(name),
    skeletonOptions: { width: skeletonWidth },
    testID: `${testID}-${name}`,
  });
  const eyebrowLine = line('eyebrow', '25%');
  const titleLine = line('title', '50%');
  const subheaderLine = line('subheader', '40%');
  return (
    <Box
      flexDirection="row"
      paddingVertical="s"
      borderBottomWidth={border ? 1 : 0}
      borderColor={borderColor}
      testID={testID}
    >
      <Box flex={1}>
        {eyebrow || eyebrowLine.skeleton ? (
          <Text
            {...eyebrowLine}
            variant={eyebrowTextVariant(props)}
            color={color}
            marginBottom="xs"
            accessibilityLabel={eyebrowAccessibilityLabel}
            accessibilityRole={eyebrowAccessibilityRole}
          >
            {eyebrow}
          </Text>
        ) : null}
        {customTitle ??
          (title || titleLine.skeleton ? (
            <Text
              {...titleLine}
              variant={titleTextVariant(props, titleSize)}
              color={titleLineThrough ? 'contentSecondary' : color}
              textDecorationLine={titleLineThrough ? 'line-through' : undefined}
              accessibilityRole={titleAccessibilityRole}
            >
              {title}
            </Text>
          ) : null)}
        {customSubheader ??
          (subheader || subheaderLine.skeleton ? (
            <Text
              {...subheaderLine}
              variant={italic ? 'title-xs-italic' : 'title-xs-regular'}
              color="contentSecondary"
              marginTop="tiny"
            >
              {subheader}
            </Text>
          ) : null)}
      </Box>
      {rightNode}
    </Box>
  );
}

/**
 * An eyebrow given as a node rather than a string gets no variant here. A missing one still does,
 * which covers a line that loads before its text is there.
 */
function eyebrowTextVariant({ eyebrow, italic }: HeaderProps): TextVariant | undefined {
  if (eyebrow && typeof eyebrow !== 'string') return undefined;
  return italic ? 'title-s-bold-italic' : 'title-s-bold';
}

/**
 * The corvel title keeps to `m` whatever `size` says. When `useIsEnlarged` is true, a plain title
 * goes from `title-xxl-bold` to `title-l-bold`.
 */
function titleTextVariant(props: HeaderProps, size: 'l' | 'xxl'): TextVariant {
  if (props.italic) return `title-${size}-bold-italic`;
  return props.titleVariant === 'corvel' ? 'title-m-bold-corvel' : `title-${size}-bold`;
}
