import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ShapesView } from 'vantu-ui/icons/ShapesView';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { CASH_CONTROL_OVERFLOW, TAB_BAR_HEIGHT } from '@/components/tabBar';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CashControlTabButton } from '@/tabs/cashControl/CashControlTabButton';
import { LINE_WIDTH } from './tabs';
import './strings';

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

const BACKGROUND_WIDTH = 98;
/** The bar's upper edge, which dips around the button. */
const EDGE = 'M0 0 Q10 0 10 10 A39 39 0 0 0 88 10 Q88 0 98 0';

/** The piece of the tab bar behind the cash-control button. */
function CashControlTabBackground() {
  const { colors } = useDesignTheme();
  return (
    <ShapesView
      shapes={[
        // Filled up to the top: what scrolls below the bar would show in the gap around the button.
        [
          'path',
          {
            d: `M0 0 H${BACKGROUND_WIDTH} V${TAB_BAR_HEIGHT} H0 Z`,
            fill: colors.backgroundPrimary,
            stroke: 'none',
          },
        ],
        ['path', { d: EDGE, fill: 'none' }],
      ]}
      width={BACKGROUND_WIDTH}
      height={TAB_BAR_HEIGHT}
      // The line lies within the bar, as the borders beside it do.
      viewBox={`0 ${-LINE_WIDTH / 2} ${BACKGROUND_WIDTH} ${TAB_BAR_HEIGHT}`}
      color={colors.borderPrimary}
      strokeWidth={LINE_WIDTH}
      fillOpacity={1}
    />
  );
}
