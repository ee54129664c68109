/*
 * Draws suggestions under a field in a rounded box, in the order they come. A default one becomes
 * a link and the others become cells, but a press on either gives the whole prediction back
 * through onPredictionPress. The list keeps no state: closing it and filling the field are up to
 * its owner.
 */
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Box } from '../../atoms/Box';
import { Link } from '../../atoms/Link';
import type { ProductName } from '../../theme/productNames';
import { SmallCell } from '../cells/SmallCell';

export interface Prediction {
  id: string;
  header: string;
  /**
   * Shown in a cell only; a default prediction is drawn from its header alone.
   */
  subheader?: string;
  /** Drawn as a link, such as one to type everything by hand. */
  isDefault: boolean;
}

export interface PredictionListProps {
  predictions: Prediction[];
  onPredictionPress: (prediction: Prediction) => void;
  /**
   * Goes to the link of a default prediction; the cells don't get it.
   */
  product?: ProductName;
  predictionsAnalytics?: AnalyticsPair;
  defaultOptionAnalytics?: AnalyticsPair;
}

/** In a browser the press would first take the focus from the field, which may hide the list. */
const keepFocusInField = { onMouseDown: (event: Event) => event.preventDefault() };

export function PredictionList(props: PredictionListProps) {
  const { predictions, onPredictionPress, product } = props;
  return (
    <Box
      borderRadius={16}
      backgroundColor="backgroundTertiary"
      marginTop="xs"
      paddingHorizontal="s"
      testID="autocomplete-list"
      {...keepFocusInField}
    >
      {predictions.map((prediction, index) => {
        // An empty id falls back to the place in the list. Other ids must differ from each other:
        // React needs distinct keys to keep rows apart.
        const key = prediction.id || index;
        const press = () => onPredictionPress(prediction);
        return prediction.isDefault ? (
          <Box key={key} paddingVertical="s">
            <Link
              label={prediction.header}
              onPress={press}
              variant="title-s-medium"
              product={product}
              analytics={props.defaultOptionAnalytics}
              testID={`autocomplete-pressable-list-cell-default-${index}`}
            />
          </Box>
        ) : (
          <SmallCell
            key={key}
            leftColumnPrimaryLabel={prediction.header}
            leftColumnSecondaryLabel={prediction.subheader}
            onPress={press}
            chevron={false}
            analytics={props.predictionsAnalytics}
            testID={`autocomplete-pressable-list-cell-${index}`}
          />
        );
      })}
    </Box>
  );
}
