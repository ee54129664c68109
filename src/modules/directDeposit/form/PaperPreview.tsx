import Svg, { Line, Rect, Text } from 'react-native-svg';
import { CardBox } from 'vantu-ui/molecules/cards/Card';
import { PAPER_HEIGHT, PAPER_WIDTH, type Paper } from './Paper';

interface PaperPreviewProps {
  paper: Paper;
  /** What stands on it, for who can't see it. */
  label: string;
  testID: string;
}

/** Paper is white and its ink black, whatever the theme. */
const PAPER = '#ffffff';
const INK = '#000000';

/** A sheet as it will be printed, as wide as the screen allows. */
export const PaperPreview = ({ paper, label, testID }: PaperPreviewProps) => (
  <CardBox
    hasWebShadow
    overflow="hidden"
    accessible
    accessibilityRole="image"
    accessibilityLabel={label}
    style={{ backgroundColor: PAPER, aspectRatio: PAPER_WIDTH / PAPER_HEIGHT }}
    testID={testID}
  >
    <Svg width="100%" height="100%" viewBox={`0 0 ${PAPER_WIDTH} ${PAPER_HEIGHT}`}>
      {paper.texts.map(({ x, y, size, text, isBold }) => (
        <Text
          key={`${x} ${y}`}
          x={x}
          y={y}
          fill={INK}
          fontSize={size}
          fontFamily="Helvetica, Arial, sans-serif"
          fontWeight={isBold ? 'bold' : 'normal'}
        >
          {text}
        </Text>
      ))}
      {paper.rules.map(({ x, y, width }) => (
        <Line key={`${x} ${y}`} x1={x} y1={y} x2={x + width} y2={y} stroke={INK} />
      ))}
      {paper.boxes.map(({ x, y, size }) => (
        <Rect key={`${x} ${y}`} x={x} y={y} width={size} height={size} stroke={INK} fill="none" />
      ))}
    </Svg>
  </CardBox>
);
