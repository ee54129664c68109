/*
 * Draws a circular pressable with an icon inside an accent-coloured box. It keeps no state: a
 * short press goes straight to the caller's onPress, a long one ends in an empty handler, and
 * screen is used for analytics alone.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/**
 * Both the box and the pressable take half of this as their radius, 68 / 2 = 34, which is what
 * makes them circles whatever the value.
 */
const SIDE = 68;

/**
 * testID goes unchanged to the pressable, while the box adds "-container" and the icon "-icon".
 */
type CashControlButtonV2Props = { testID: string; screen: string; onPress: () => void };

/** The round button in the middle of the tab bar. */
export const CashControlButtonV2 = ({ testID, screen, onPress }: CashControlButtonV2Props) => (
  <Box
    width={SIDE}
    height={SIDE}
    borderRadius={SIDE / 2}
    backgroundColor="accentA"
    testID={`${testID}-container`}
  >
    <PressableContainer
      flex={1}
      alignItems="center"
      justifyContent="center"
      borderRadius={SIDE / 2}
      accessibilityRole="button"
      accessibilityLabel={templateTs1('cashControlSheetHeader')}
      accessibilityHint={templateTs1('cashControlSheetHint')}
      analytics={['CashControlButton', { Screen: screen }]}
      onPress={onPress}
      // Whoever holds the button that long didn't mean to open the menu.
      onLongPress={() => {}}
      delayLongPress={config.UNIVERSAL_LOGIN_DELAY_LONG_PRESS}
      testID={testID}
    >
      <VANTUIcon
        name="CashControlFabLogo"
        size="_cashControl"
        color="accentAExtraDark"
        testID={`${testID}-icon`}
      />
    </PressableContainer>
  </Box>
);
