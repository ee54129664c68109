/** There is no such software for browsers here. */
export { playAtomic as openAtomic } from './atomic';
