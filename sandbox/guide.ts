import { readFileSync } from 'node:fs';
import { html } from 'hono/html';
import { clockForm } from './clockForm.ts';
import { demoCustomers } from './customers/demoCustomers.ts';
import type { SandboxState } from './framework/SandboxState.ts';
import { cashierForm } from './services/banking/cashBarcodes/cashierForm.ts';
import { mailOf } from './services/mail/mail.ts';

const STYLE = `
  body { max-width: 880px; margin: auto; padding: 24px 16px 48px; font: 16px/1.5 system-ui, sans-serif; color: #1b2333 }
  h1 { font-size: 26px } h2 { margin-top: 36px; font-size: 20px }
  table { width: 100%; border-collapse: collapse }
  th, td { padding: 6px 16px 6px 0; border-bottom: 1px solid #dfe3ec; text-align: start; vertical-align: top }
  a { overflow-wrap: anywhere }
`;

/** What someone who tries the app must know and can't guess. `port` is the stand-in's own. */
export function guidePage(state: SandboxState, port: string) {
  const mail = mailOf(state).toReversed();
  return html`<!doctype html>
    <html lang="en">
      <meta name="viewport" content="width=device-width" />
      <title>Trying the app</title>
      <style>
        ${STYLE}
      </style>
      <h1>Trying the app</h1>
      <h2>Clock</h2>
      ${clockForm(state)}
      <h2>E-mail</h2>
      ${
        mail.length === 0
          ? html`<p>Links that the app sends by e-mail will be here.</p>`
          : table(
              ['to', 'link'],
              mail.map(({ to, link }) => {
                const address = inOpenApp(state, link, port);
                return [to, html`<a href="${address}">${address}</a>`];
              }),
            )
      }
      <h2>Customers</h2>
      ${table(
        ['phone', 'code', 'passcode', 'name', 'who'],
        demoCustomers.map((customer) => [
          customer.phone,
          customer.code,
          customer.passcode || '–',
          customer.firstName,
          customer.who,
        ]),
      )}
      <h2>Cashier</h2>
      ${cashierForm()}
      <h2>What is typed decides</h2>
      ${table(['typed', 'leads to'], typedValues())}
      <script>
        // Links may have come while another page was in front.
        addEventListener('visibilitychange', () => document.hidden || location.reload());
      </script>
    </html>`;
}

type Cell = string | ReturnType<typeof html>;

const table = (heads: string[], rows: Cell[][]) => html`<table>
  <tr>
    ${heads.map((head) => html`<th>${head}</th>`)}
  </tr>
  ${rows.map(
    (row) =>
      html`<tr>
        ${row.map((cell) => html`<td>${cell}</td>`)}
      </tr>`,
  )}
</table>`;

/** A browser opens links in the app only by the app's own address, which its requests tell. */
function inOpenApp({ requests }: SandboxState, link: string, port: string) {
  const origin = requests.findLast(({ headers }) => headers.origin)?.headers.origin;
  if (!origin) return link;
  const { pathname, search } = new URL(link);
  const address = new URL(pathname + search, origin);
  address.searchParams.set('wiremockPort', port);
  return address.href;
}

/** The table of the README, which developers read too. All commands run in the project's folder. */
function typedValues(): string[][] {
  const readme = readFileSync('sandbox/README.md', 'utf8');
  const [, rows = ''] = readme.split(/^\| typed .*\n.*\n/m);
  const [, body = ''] = rows.match(/^((?:\|.*\n)+)/) ?? [];
  return body
    .trim()
    .split('\n')
    .map((row) =>
      row
        .replaceAll('`', '')
        .split('|')
        .slice(1, -1)
        .map((cell) => cell.trim()),
    );
}
