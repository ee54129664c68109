import { useEffect, useId } from 'react';
import { type AnalyticsPair, useClickTrack } from '../../analytics/AnalyticsContext';
import { Box } from '../../atoms/Box';
import { Link } from '../../atoms/Link';
import type { ProductName } from '../../theme/productNames';
import { OWN_COLORS } from '../../theme/styles';
import { isWeb } from '../../utils/platform';
import { SmallCell } from '../cells/baseCells';
import { ExpandableContainer } from '../ExpandableContainer';
import { describeComboBox, scrollToRow, suggestionList, suggestionRow } from '../search/comboBox';
import { useListKeys } from '../search/useListKeys';
import { TextInput } from './TextInput';
import type { TextInputProps } from './textInputProps';

interface Prediction {
  id: string;
  header: string;
  subheader?: string;
  /** Drawn as a link, such as one to type everything by hand. */
  isDefault: boolean;
}

interface AutocompleteTextInputProps
  extends Pick<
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
    | 'product'
    | 'testID'
    | 'tooltip'
    | 'value'
  > {
  predictions: Prediction[];
  onPredictionPress: (prediction: Prediction) => void;
  predictionsAnalytics?: AnalyticsPair;
  defaultOptionAnalytics?: AnalyticsPair;
  showPredictions: boolean;
  /** Escape closes the list. */
  onPredictionsClose: () => void;
  /** Opens and closes the list smoothly. */
  animated?: boolean;
}

/** A field with suggestions under it. While they show, its message and error would be in the way. */
export function AutocompleteTextInput(props: AutocompleteTextInputProps) {
  const {
    predictions,
    showPredictions,
    onPredictionPress,
    onPredictionsClose,
    predictionsAnalytics,
    defaultOptionAnalytics,
    animated = !isWeb,
    isError,
    tooltip,
    testID,
    ...input
  } = props;
  const listID = useId();
  const trackPrediction = useClickTrack(predictionsAnalytics);
  const trackDefaultOption = useClickTrack(defaultOptionAnalytics);
  const pick = (prediction: Prediction) => {
    if (prediction.isDefault) trackDefaultOption();
    else trackPrediction();
    onPredictionPress(prediction);
  };
  const { selected, handleKeyPress } = useListKeys({
    rows: showPredictions ? predictions.map(({ id }) => id) : [],
    pick: (index) => predictions[index] && pick(predictions[index]),
    close: onPredictionsClose,
  });
  const dangerouslyHideTooltip = showPredictions || input.dangerouslyHideTooltip;
  const list = (
    <PredictionList
      predictions={predictions}
      selected={selected}
      onPress={pick}
      product={input.product}
      nativeID={listID}
    />
  );
  return (
    <>
      <TextInput
        {...input}
        {...describeComboBox({ listID, isOpen: showPredictions, selected })}
        onKeyPress={handleKeyPress}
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

interface PredictionListProps {
  predictions: Prediction[];
  /** Counted from 0. */
  selected: number | undefined;
  onPress: (prediction: Prediction) => void;
  product?: ProductName;
  /** Names the list to the field; the rows take it with their index. */
  nativeID: string;
}

function PredictionList(props: PredictionListProps) {
  const { predictions, selected, onPress, product, nativeID } = props;
  useEffect(() => {
    if (selected !== undefined) scrollToRow(`${nativeID}-${selected}`);
  }, [selected, nativeID]);
  return (
    <Box
      {...suggestionList}
      borderRadius={16}
      overflow="hidden"
      backgroundColor="backgroundTertiary"
      marginTop="xs"
      nativeID={nativeID}
      testID="autocomplete-list"
    >
      {predictions.map((prediction, index) => {
        const isSelected = index === selected;
        const row: object = {
          ...suggestionRow,
          'aria-selected': isSelected,
          nativeID: `${nativeID}-${index}`,
          onPress: () => onPress(prediction),
        };
        return (
          <Box
            key={prediction.id}
            paddingHorizontal="s"
            backgroundColor={isSelected ? 'backgroundQuaternary' : undefined}
            style={isSelected && OWN_COLORS}
          >
            {prediction.isDefault ? (
              <Box paddingVertical="s">
                <Link
                  {...row}
                  label={prediction.header}
                  variant="title-s-medium"
                  product={product}
                  testID={`autocomplete-pressable-list-cell-default-${index}`}
                />
              </Box>
            ) : (
              <SmallCell
                {...row}
                leftColumnPrimaryLabel={prediction.header}
                leftColumnSecondaryLabel={prediction.subheader}
                chevron={false}
                testID={`autocomplete-pressable-list-cell-${index}`}
              />
            )}
          </Box>
        );
      })}
    </Box>
  );
}
