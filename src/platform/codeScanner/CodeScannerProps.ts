export interface CodeScannerProps {
  /** Called again and again while a QR code is in view. */
  onRead: (text: string) => void;
  /** The camera couldn't be started, or what it sees can't be read. */
  onError: (error: unknown) => void;
}
