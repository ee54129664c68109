const STYLE = `
  * { box-sizing: border-box }
  body { margin: 0; padding: 8px 16px; font: 16px/1.5 system-ui, sans-serif; color: #fff }
  h1 { margin: 0 0 8px; font-size: 24px; line-height: 1.2 }
  p, label { color: #c4c6d0 }
  p { margin: 0 0 24px }
  label { display: block; font-size: 14px }
  input, button { width: 100%; min-height: 52px; border-radius: 12px; font: inherit; color: inherit }
  input { margin: 4px 0 16px; border: 1px solid #5f616e; background: none; font-size: 24px; letter-spacing: 12px;
    text-align: center }
  button { border: 0; font-weight: 600; color: #0b0b10; background: #64dc9d; cursor: pointer }
  :focus-visible { outline: 2px solid #fff; outline-offset: 2px }
`;

const SAVED = '<h1>Your PIN is saved</h1><p>Use it in shops and at ATMs.</p>';
const TELL_APP = `(window.ReactNativeWebView ?? parent).postMessage('pin-success', '*');`;

const toPage = (body: string, script: string) => () =>
  new Response(
    `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>PIN</title>
<style>${STYLE}</style>
<main>${body}</main>
<script>
  const query = new URLSearchParams(location.search);
  document.body.style.background = query.get('background_color') ?? '#17171d';
  ${script}
</script>
</html>`,
    { headers: { 'content-type': 'text/html; charset=utf-8' } },
  );

/** A browser's page leads on to ours, which tells the app; on the phone it tells by itself. */
export const pinPage = toPage(
  `<h1>Choose a PIN</h1>
<p>For practice, any four digits will do.</p>
<form>
  <label for="pin">New PIN</label>
  <input id="pin" type="password" inputmode="numeric" pattern="[0-9]{4}" maxlength="4" required
    title="Four digits" autocomplete="off">
  <button>Save PIN</button>
</form>`,
  `document.querySelector('form').addEventListener('submit', (event) => {
    event.preventDefault();
    const next = query.get('success_url');
    if (next) return location.assign(next);
    document.querySelector('main').innerHTML = '${SAVED}';
    ${TELL_APP}
  });`,
);

export const successPage = toPage(SAVED, TELL_APP);
