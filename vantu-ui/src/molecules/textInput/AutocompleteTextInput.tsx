import { isWeb } from '../../utils/platform';
import { ExpandableContainer } from '../ExpandableContainer';
import { PredictionList, type PredictionListProps } from './PredictionList';
import { TextInput } from './TextInput';
import type { TextInputProps } from './textInputProps';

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
