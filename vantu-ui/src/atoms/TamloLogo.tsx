import { tamloWordmark } from '../icons/wordmarks';
import { type WordmarkProps, WordmarkView } from './WordmarkView';

export const TamloLogo = (props: WordmarkProps) => <WordmarkView {...props} mark={tamloWordmark} />;
