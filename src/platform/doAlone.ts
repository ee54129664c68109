/** Does the work unless it is being done under this name already; then it gives nothing. */
export { doAloneHere as doAlone } from './doAloneHere';
