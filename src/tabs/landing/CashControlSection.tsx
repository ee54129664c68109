import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { CASH_CONTROL_OVERFLOW, TAB_BAR_HEIGHT } from '@/core/layout/tabBarSizes';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CashControlTabButton } from '@/tabs/cashControl/button/CashControlTabButton';
import { CashControlTabBackground } from './CashControlTabBackground';
import { LINE_WIDTH } from './lineWidth';

const NARROW_WIDTH = 96;

type CashControlSectionProps = { screen: string; wideScreen: boolean };

/** The middle of the tab bar: the round button, and the notch that it stands in. */
export const CashControlSection = ({ screen, wideScreen }: CashControlSectionProps) => (
  <Box
    flexDirection="row"
    justifyContent="center"
    zIndex={1}
    {...(wideScreen ? { flex: 1 } : { width: NARROW_WIDTH })}
  >
    <Filler />
    <Box alignItems="center">
      <CashControlTabBackground />
      <Box
        pointerEvents="box-none"
        position="absolute"
        top={-CASH_CONTROL_OVERFLOW}
        height={CASH_CONTROL_OVERFLOW + TAB_BAR_HEIGHT}
        alignItems="center"
        justifyContent="space-between"
        zIndex={1}
      >
        <CashControlTabButton testID="cash-control" screen={screen} />
        <Text aria-hidden variant="body-micro-medium" color="contentTertiary">
          {templateTs1('tabBarLabelCashControl')}
        </Text>
      </Box>
    </Box>
    <Filler />
  </Box>
);

const Filler = () => (
  <Box
    flex={1}
    backgroundColor="backgroundPrimary"
    borderTopWidth={LINE_WIDTH}
    borderColor="borderPrimary"
  />
);
