/** Fills its parent with what the back camera sees, and reads the QR code of a register. */
export { CodeScanner as RegisterCamera } from '../codeScanner/CodeScanner';
