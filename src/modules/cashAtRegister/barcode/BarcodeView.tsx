import barcodes from 'bwip-js/generic';
import { Path, Svg } from 'react-native-svg';
import { Box } from 'vantu-ui/atoms/Box';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

const BAR_WIDTH = 1.4;
const HEIGHT = 59;
/** Scanners find the first and the last bar by the white beside them. */
const QUIET_BARS = 10;

/** A linear barcode, dark on white whatever the app's colours are: scanners read no other. */
export function BarcodeView({ value }: { value: string }) {
  const { path, places } = drawBars(value);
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
      <Svg width={(places + 2 * QUIET_BARS) * BAR_WIDTH} height={HEIGHT}>
        <Path d={path} fill="black" />
      </Svg>
    </Box>
  );
}

/** Dark and light bars take turns, each some places wide. */
function drawBars(value: string) {
  const [code] = barcodes.raw({ bcid: 'code128', text: value });
  const widths = code && 'sbs' in code ? code.sbs : [];
  let path = '';
  let places = 0;
  widths.forEach((width, index) => {
    const left = (QUIET_BARS + places) * BAR_WIDTH;
    const right = left + width * BAR_WIDTH;
    if (index % 2 === 0) path += `M${left} 0H${right}V${HEIGHT}H${left}z`;
    places += width;
  });
  return { path, places };
}
