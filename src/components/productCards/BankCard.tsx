import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { GradientBorderCard } from 'vantu-ui/molecules/cards/GradientBorderCard';
import { BankCardHeader, type BankCardHeaderProps } from './BankCardHeader';
import { BorderGlow } from './BorderGlow';

interface BankCardProps
  extends BankCardHeaderProps,
    Pick<BoxProps, 'marginHorizontal' | 'marginBottom'> {
  /** The product's colour, fading to both sides. */
  borderColors?: readonly string[];
  /** 1 draws attention to the card by its border. */
  animationBorder?: 0 | 1;
  /** The body, below the amounts. */
  children?: ReactNode;
  /** Controls of their own, which stay out of what `onPress` covers. */
  footer?: ReactNode;
  onPress?: () => void;
  analytics?: AnalyticsPair;
  testID?: string;
}

const NO_COLORS = ['transparent', 'transparent'];

/** The frame of every product on the home screen, also while it loads. */
export function BankCard(props: BankCardProps) {
  const { borderColors = NO_COLORS, children, footer, onPress, analytics, ...others } = props;
  const { marginHorizontal, marginBottom = 'm', animationBorder, testID, ...header } = others;
  const content = (
    <>
      <BankCardHeader {...header} />
      {children}
    </>
  );
  return (
    <Box marginHorizontal={marginHorizontal} marginBottom={marginBottom}>
      {animationBorder ? <BorderGlow colors={borderColors} /> : null}
      <GradientBorderCard borderColors={borderColors} testID={testID}>
        {onPress ? (
          <PressableContainer padding="m" onPress={onPress} analytics={analytics}>
            {content}
          </PressableContainer>
        ) : (
          <Box padding="m">{content}</Box>
        )}
        {footer}
      </GradientBorderCard>
    </Box>
  );
}
