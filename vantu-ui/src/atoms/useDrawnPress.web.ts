/** Browsers draw each key before they tell of the next press. */
export const useDrawnPress = <Answer>(answer: Answer, _isDisabled?: boolean) => answer;
