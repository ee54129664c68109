/** Lies over the picture of a card's back, below its magnetic stripe. */
const PAGE = `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>Card number</title>
<style>
  * { box-sizing: border-box; margin: 0 }
  body { height: 100vh; padding: 27vw 6vw 4vw; overflow: hidden; font: 600 3.6vw/1.35 system-ui, sans-serif }
  dl { display: flex; gap: 8vw; margin-top: 1.5vw }
  dt { font-size: 3vw; font-weight: 500 }
  #name { overflow: hidden; white-space: nowrap; text-overflow: ellipsis }
  button { display: flex; gap: 3vw; align-items: center; min-height: 10vw; padding: 0; border: 0; color: inherit;
    background: none; font: 700 5.6vw/1 ui-monospace, monospace; cursor: pointer }
  button:focus-visible { outline: 2px solid; outline-offset: 2px }
  button span { font: 600 3.2vw/1 system-ui, sans-serif; text-decoration: underline }
</style>
<main>
  <button id="copy"><b id="number"></b><span>Copy</span></button>
  <dl><div><dt>Expires</dt><dd>09/29</dd></div><div><dt>CVC</dt><dd>123</dd></div></dl>
  <p id="name"></p>
</main>
<script>
  const query = new URLSearchParams(location.search);
  const lastFour = query.get('client_access_token').slice(0, 4);
  document.body.style.color = query.get('font_color');
  document.body.style.background = query.get('background_color');
  document.getElementById('name').textContent = query.get('name');
  document.getElementById('number').textContent = '4000 1234 5678 ' + lastFour;
  document.getElementById('copy').addEventListener('click', async () => {
    await navigator.clipboard.writeText('400012345678' + lastFour).catch(() => {});
    (window.ReactNativeWebView ?? parent).postMessage('copy_pan_success', '*');
  });
</script>
</html>`;

/** What only the card processor knows, in its stead. */
export const cardNumberPage = () =>
  new Response(PAGE, { headers: { 'content-type': 'text/html; charset=utf-8' } });
