import type { ReactNode } from 'react';
import { useAccessibilityFocus } from '../../accessibility/useAccessibilityFocus';
import { HeadingBox } from '../../atoms/HeadingBox';
import { Text } from '../../atoms/Text';
import { isWeb } from '../../utils/platform';
import { MODAL_SHOW_DURATION } from '../../utils/timing';

export interface HeaderTitleProps {
  children?: ReactNode;
  subtitle?: string;
  /** Waits with the screen reader's focus until the modal around the header has entered. */
  shouldDelayFocus?: boolean;
  testID?: string;
}

export function HeaderTitle(props: HeaderTitleProps) {
  const { children, subtitle, shouldDelayFocus, testID } = props;
  const isHidden = !children || children === ' ';
  const ref = useAccessibilityFocus({
    disabled: !isWeb || isHidden,
    delayMs: shouldDelayFocus ? MODAL_SHOW_DURATION : 0,
  });
  // Two lines are all that the bar has room for.
  const ellipsizeMode = subtitle ? 'tail' : undefined;
  const titleTestID = typeof children === 'string' ? `${children}-nav-header-title` : undefined;
  return (
    <HeadingBox
      ref={ref}
      accessible={!isHidden}
      aria-hidden={isHidden}
      importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'}
      testID={testID ?? titleTestID}
    >
      <Text
        variant="title-xs-regular-corvel"
        color="contentPrimary"
        textAlign="center"
        numberOfLines={1}
        ellipsizeMode={ellipsizeMode}
        testID="nav-header-title"
      >
        {children}
      </Text>
      {subtitle ? (
        <Text
          variant="title-xs-regular"
          color="contentTertiary"
          textAlign="center"
          numberOfLines={1}
          ellipsizeMode={ellipsizeMode}
          paddingTop="tiny"
          testID="nav-header-subtitle"
        >
          {subtitle}
        </Text>
      ) : null}
    </HeadingBox>
  );
}
