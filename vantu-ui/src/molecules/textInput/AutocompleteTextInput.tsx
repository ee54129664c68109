import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Box } from '../../atoms/Box';
import { Link } from '../../atoms/Link';
import type { ProductName } from '../../theme/productNames';
import { isWeb } from '../../utils/platform';
import { SmallCell } from '../cells/baseCells';
import { ExpandableContainer } from '../ExpandableContainer';
import { TextInput } from './TextInput';
import type { TextInputProps } from './textInputProps';

interface Prediction {
  id: string;
  header: string;
  subheader?: string;
  /** Drawn as a link, such as one to type everything by hand. */
  isDefault: boolean;
}

interface PredictionListProps {
  predictions: Prediction[];
  onPredictionPress: (prediction: Prediction) => void;
  product?: ProductName;
  predictionsAnalytics?: AnalyticsPair;
  defaultOptionAnalytics?: AnalyticsPair;
}

interface AutocompleteTextInputProps
  extends PredictionListProps,
    Pick<
      TextInputProps,
      | 'alwaysShowValue'
      | 'autoFocus'
      | 'dangerouslyHideTooltip'
      | 'editable'
      | 'isError'
      | 'label'
      | 'nativeID'
      | 'onBlur'
      | 'onChangeText'
      | 'onClearPress'
      | 'onFocus'
      | 'placeholder'
      | 'testID'
      | 'tooltip'
      | 'value'
    > {
  showPredictions: boolean;
  /** Opens and closes the list smoothly. */
  animated?: boolean;
}

/** A field with suggestions under it. While they show, its message and error would be in the way. */
export function AutocompleteTextInput(props: AutocompleteTextInputProps) {
  const {
    predictions,
    showPredictions,
    onPredictionPress,
    predictionsAnalytics,
    defaultOptionAnalytics,
    animated = !isWeb,
    isError,
    tooltip,
    testID,
    ...input
  } = props;
  const dangerouslyHideTooltip = showPredictions || input.dangerouslyHideTooltip;
  const list = (
    <PredictionList
      predictions={predictions}
      onPredictionPress={onPredictionPress}
      product={input.product}
      predictionsAnalytics={predictionsAnalytics}
      defaultOptionAnalytics={defaultOptionAnalytics}
    />
  );
  return (
    <>
      <TextInput
        {...input}
        tooltip={showPredictions ? undefined : tooltip}
        isError={isError && !dangerouslyHideTooltip}
        dangerouslyHideTooltip={dangerouslyHideTooltip}
        testID={`${testID}-autocomplete`}
      />
      {animated ? (
        <ExpandableContainer isVisible={showPredictions}>{list}</ExpandableContainer>
      ) : (
        showPredictions && list
      )}
    </>
  );
}

/** In a browser the press would first take the focus from the field, which may hide the list. */
const keepFocusInField = { onMouseDown: (event: Event) => event.preventDefault() };

function PredictionList(props: PredictionListProps) {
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
