import { Path, Svg } from 'react-native-svg';
import { Box } from 'vantu-ui/atoms/Box';
import { templateTs1 } from '@/core/strings/templateTs1';
import { drawCode128 } from '@/platform/drawCode';
import '../strings';

/** Of a unit of the drawing, whose thinnest bar has two. */
const UNIT_WIDTH = 0.7;
const HEIGHT = 59;
/** Scanners find the first and the last bar by the white beside them. */
const QUIET_UNITS = 20;

/** A linear barcode, dark on white whatever the app's colours are: scanners read no other. */
export function BarcodeView({ value }: { value: string }) {
  const { path, width, height } = drawCode128(value);
  const units = width + 2 * QUIET_UNITS;
  return (
    <Box
      accessible
      role="img"
      aria-label={templateTs1('cashBarcodeLabel')}
      alignSelf="center"
      borderRadius={8}
      paddingVertical="s"
      backgroundColor="backgroundPrimaryLight"
      testID="cash-barcode-bars"
    >
      <Svg
        width={units * UNIT_WIDTH}
        height={HEIGHT}
        viewBox={`${-QUIET_UNITS} 0 ${units} ${height}`}
        preserveAspectRatio="none"
      >
        <Path d={path} fill="black" />
      </Svg>
    </Box>
  );
}
