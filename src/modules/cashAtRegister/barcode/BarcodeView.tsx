import JsBarcode from 'jsbarcode';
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
  const bars = toBars(value);
  const width = (bars.length + 2 * QUIET_BARS) * BAR_WIDTH;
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
      <Svg width={width} height={HEIGHT}>
        <Path d={drawBars(bars)} fill="black" />
      </Svg>
    </Box>
  );
}

/** Each place of the code: "1" for a dark one. */
function toBars(value: string): string {
  const barcode: { encodings?: { data: string }[] } = {};
  JsBarcode(barcode, value, { format: 'CODE128' });
  return barcode.encodings?.map(({ data }) => data).join('') ?? '';
}

const drawBars = (bars: string): string =>
  [...bars.matchAll(/1+/g)]
    .map(({ index, 0: { length } }) => {
      const left = (QUIET_BARS + index) * BAR_WIDTH;
      return `M${left} 0h${length * BAR_WIDTH}v${HEIGHT}h${-length * BAR_WIDTH}z`;
    })
    .join('');
