import { type CSSProperties, lazy, Suspense, useState } from 'react';

const QRCode = lazy(() => import('../QRCode').then((module) => ({ default: module.QRCode })));

/** The stand-in back end ends the payment as the word in it says: CANCEL, REFUSE or SILENT. */
const CODE = 'GROVANEPAY.1.PS.0417-2387';
const SIDE = 120;

/** A register's display as the camera sees it. Its code is read on a press; any text can be its code. */
export function PlayedRegister({ onShowCode }: { onShowCode: (text: string) => void }) {
  const [code, setCode] = useState(CODE);
  return (
    <form
      aria-label="Register"
      style={DISPLAY}
      onSubmit={(event) => {
        event.preventDefault();
        onShowCode(code);
      }}
    >
      <Suspense fallback={<div style={{ height: SIDE }} />}>
        <QRCode value={code || ' '} size={SIDE} />
      </Suspense>
      <input
        aria-label="The register’s code"
        value={code}
        onChange={({ target }) => setCode(target.value)}
        style={FIELD}
      />
      <input type="submit" value="Scan this code" style={BUTTON} />
    </form>
  );
}

/** Lies within the window that the app leaves open for a code. */
const DISPLAY: CSSProperties = {
  position: 'absolute',
  top: 124,
  left: '50%',
  translate: '-50% 0',
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 12,
  width: 232,
  padding: 16,
  boxSizing: 'border-box',
  borderRadius: 12,
  background: '#fff',
};

const FIELD: CSSProperties = {
  width: '100%',
  boxSizing: 'border-box',
  padding: 8,
  border: '1px solid #767676',
  borderRadius: 6,
  font: '12px monospace',
  color: '#111',
  background: '#fff',
};

const BUTTON: CSSProperties = {
  width: '100%',
  padding: 10,
  border: 0,
  borderRadius: 6,
  font: '600 14px sans-serif',
  color: '#fff',
  background: '#333',
  cursor: 'pointer',
};
