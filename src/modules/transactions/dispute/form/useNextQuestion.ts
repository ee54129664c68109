import type { AnswerValue } from './answers';
import { getAdditionalQuestions } from './questionTree';

export const useNextQuestion = ({ currentAnswer }: { currentAnswer?: AnswerValue }) => ({
  nextQuestion: getAdditionalQuestions(currentAnswer).at(0),
});
