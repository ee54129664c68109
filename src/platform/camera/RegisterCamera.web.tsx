import { CodeScanner } from '../codeScanner/CodeScanner.web';
import type { CodeScannerProps } from '../codeScanner/CodeScannerProps';
import { PlayedRegister } from './PlayedRegister.web';

/** No desk has a register beside it, and not all have a camera: the browser plays both. */
export const RegisterCamera = ({ onRead }: CodeScannerProps) => (
  <>
    <CodeScanner onRead={onRead} onError={() => {}} />
    <PlayedRegister onShowCode={onRead} />
  </>
);
