/** What is bought: "FL" is fuel. */
export type QrCodeType = 'PS' | 'CP' | 'FL';

const GROVANE_PAY_CODE = /^GROVANEPAY\.\d\.(PS|CP|FL)?\S*$/;

/** Reads the code that a Grovane register shows; nothing for any other code. */
export function decodeGrovanePayQrCode(text: string): { codeType?: QrCodeType } | undefined {
  const match = GROVANE_PAY_CODE.exec(text);
  return match ? { codeType: match[1] as QrCodeType | undefined } : undefined;
}
