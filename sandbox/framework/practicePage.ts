/** Lets a page tell the app how it ended, with `report`, and what its buttons do, with `on`. */
export const reportOutcome = `
  const query = new URLSearchParams(location.hash.slice(1));
  const returnTo = query.get('return-to');
  const report = (outcome) => {
    const text = JSON.stringify(outcome);
    if (returnTo) location.href = returnTo + '?outcome=' + encodeURIComponent(text);
    else parent.postMessage(text, '*');
  };
  const on = (id, action) => document.getElementById(id).addEventListener('click', action);
  addEventListener('keydown', ({ key }) => key === 'Escape' && document.getElementById('cancel').click());
`;

const STYLE = `
  * { box-sizing: border-box }
  body { display: flex; flex-direction: column; min-height: 100vh; max-width: 480px; margin: auto;
    padding: 16px 24px 32px; font: 16px/1.5 system-ui, sans-serif; color: #1b2333; background: #fff }
  h1 { margin: 24px 0 8px; font-size: 26px; line-height: 1.2 }
  p { margin: 0; color: #4d586e }
  main { flex: 1; display: flex; flex-direction: column; justify-content: center }
  svg { width: 152px; align-self: center }
  button { width: 100%; min-height: 52px; margin-top: 12px; border: 1px solid #c3cad8; border-radius: 12px;
    font: inherit; font-weight: 600; color: inherit; background: #fff; cursor: pointer }
  button:focus-visible { outline: 3px solid #8ab0ff; outline-offset: 2px }
  #pass { border-color: #1d4fd7; color: #fff; background: #1d4fd7 }
  #cancel { width: 44px; min-height: 44px; margin: 0 0 0 -12px; border: 0; font-size: 24px; font-weight: 400 }
`;

type Page = { title: string; body: string; script: string };

/** A page of an outside company, on which whoever tries the app decides how things end; answers for it. */
export const practicePage =
  ({ title, body, script }: Page) =>
  () =>
    new Response(toHtml({ title, body, script }), {
      headers: { 'content-type': 'text/html; charset=utf-8' },
    });

const toHtml = ({ title, body, script }: Page) => `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>${STYLE}</style>${body}
<script>${script}</script>
</html>`;
