import { html } from 'hono/html';
import type { Call } from '../../framework/route.ts';

const STYLE = `
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #1b2333; background: #eef1f6 }
  header { display: flex; justify-content: space-between; padding: 12px 16px; background: #fff }
  iframe { display: block; width: 100%; height: calc(100vh - 48px); border: 0; background: #fff }
  ol { margin: 0; padding: 16px 32px }
`;

/**
 * The partner's page around the app. It opens what stands in `app`, lists what it is told, and takes the
 * app away once it hears how the visit ended, unless `keep` is given.
 */
export const hostPage = ({ query }: Call) =>
  new Response(
    String(
      html`<!doctype html>
        <html lang="en">
          <meta name="viewport" content="width=device-width" />
          <title>Grovane checkout</title>
          <style>
            ${STYLE}
          </style>
          <header><b>Grovane</b><span>Checkout</span></header>
          <main>
            <iframe title="Tamlo" src="${query.app ?? ''}"></iframe>
            <ol aria-label="What the app said"></ol>
          </main>
          <script>
            const frame = document.querySelector('iframe');
            addEventListener('message', ({ data, source }) => {
              if (source !== frame.contentWindow || !String(data).includes('"exit"')) return;
              const item = document.createElement('li');
              item.textContent = data;
              document.querySelector('ol').append(item);
              if (!new URLSearchParams(location.search).has('keep')) frame.remove();
            });
          </script>
        </html>`,
    ),
    { headers: { 'content-type': 'text/html; charset=utf-8' } },
  );
