import { format } from 'date-fns';
import { html, raw } from 'hono/html';
import type { Clock } from './framework/Clock.ts';

const HOUR_IN_MS = 3_600_000;
const STEPS = { 'An hour': 1, 'A day': 24, 'A week': 7 * 24, 'A month': 30 * 24 };

const SCRIPT = `
  document.getElementById('clock').addEventListener('submit', async (event) => {
    event.preventDefault();
    const body = JSON.stringify({ advanceMs: Number(event.submitter.value) });
    await fetch('/sandbox/clock', { method: 'POST', body });
    location.reload();
  });
`;

/** Lets whoever tries the app see what only time brings: pay, transfers, bills, cards by mail. */
export const clockForm = ({ clock }: { clock: Clock }) => html`<form id="clock">
    <p>
      The bank has ${format(clock.now(), 'EEEE, MMMM d, yyyy, h:mm a')}. Let time pass there:
      pay comes in, transfers arrive, cards come by mail, bills fall due. An open app follows within
      ten seconds.
    </p>
    ${Object.entries(STEPS).map(
      ([name, hours]) => html`<button value="${hours * HOUR_IN_MS}">${name} later</button> `,
    )}
  </form>
  <script>
    ${raw(SCRIPT)}
  </script>`;
