import { vantuWordmark } from '../icons/wordmarks';
import { type WordmarkProps, WordmarkView } from './WordmarkView';

export const VantuLogo = (props: WordmarkProps) => <WordmarkView {...props} mark={vantuWordmark} />;
