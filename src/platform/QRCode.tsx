import { Path, Rect, Svg } from 'react-native-svg';
import { drawQRCode } from './drawCode';

type Props = {
  value: string;
  /** Of the side, with the white around the code. */
  size: number;
  quietZone?: number;
};

/** Black on white whatever the app's colors are: not all scanners read another. */
export function QRCode({ value, size, quietZone = 0 }: Props) {
  const { path, width } = drawQRCode(value);
  const quiet = (quietZone * width) / (size - 2 * quietZone);
  const side = width + 2 * quiet;
  return (
    <Svg width={size} height={size} viewBox={`${-quiet} ${-quiet} ${side} ${side}`}>
      <Rect x={-quiet} y={-quiet} width={side} height={side} fill="white" />
      <Path d={path} fill="black" fillRule="evenodd" />
    </Svg>
  );
}
