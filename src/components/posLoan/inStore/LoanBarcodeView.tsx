import { useState } from 'react';
import { PixelRatio } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Box } from 'vantu-ui/atoms/Box';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import { drawPDF417 } from '@/platform/drawCode';
import './strings';

/** Draws the value as wide as there is room, black on the light ground around it. */
export function LoanBarcodeView({ value }: { value: string }) {
  const { colors } = useDesignTheme();
  const [room, setRoom] = useState(0);
  const { path, width, height } = drawPDF417(value);
  // Bars of whole pixels have sharp edges.
  const pixels = PixelRatio.get();
  const bar = Math.floor((room / width) * pixels) / pixels;
  return (
    <Box
      accessible
      role="img"
      aria-label={templateTs1('posLoanBarcodeLabel')}
      alignItems="center"
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      testID="loan-barcode"
    >
      <Svg width={bar * width} height={bar * height} viewBox={`0 0 ${width} ${height}`}>
        <Path d={path} fill={colors.shadow} fillRule="evenodd" />
      </Svg>
    </Box>
  );
}
