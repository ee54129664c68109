import { ShapesView } from '../icons/ShapesView';
import { tamloWordmark, type Wordmark } from '../icons/wordmarks';
import type { ColorKey } from '../theme/colors';
import { useDesignTheme } from '../theme/useDesignTheme';

interface WordmarkProps {
  color: ColorKey;
  height: number;
  /** Where no text beside it says the name. */
  label?: string;
  testID?: string;
}

export const TamloLogo = (props: WordmarkProps) => <WordmarkView {...props} mark={tamloWordmark} />;

/** The brand has one wordmark, whichever name it is asked for by. */
export const VantuLogo = TamloLogo;

const LINE_WIDTH = 3.6;

export function WordmarkView({ mark, height, color, testID }: WordmarkProps & { mark: Wordmark }) {
  const { colors } = useDesignTheme();
  return (
    <ShapesView
      shapes={mark.shapes}
      viewBox={`0 0 ${mark.width} ${mark.height}`}
      width={(height * mark.width) / mark.height}
      height={height}
      color={colors[color]}
      strokeWidth={LINE_WIDTH}
      fillOpacity={0}
      testID={testID}
    />
  );
}
