import { html, raw } from 'hono/html';

const SCRIPT = `
  document.getElementById('cashier').addEventListener('submit', async (event) => {
    event.preventDefault();
    const { phone, amount } = Object.fromEntries(new FormData(event.target));
    const body = JSON.stringify({ phone, scan: { amount: Number(amount) } });
    const reply = await fetch('/sandbox/banking', { method: 'POST', body });
    event.target.querySelector('output').textContent = reply.ok ? 'Done' : 'There is no barcode that works';
  });
`;

/** Plays the cashier for whoever tries cash at a register. */
export const cashierForm = () => html`<form id="cashier">
    <p>Scans the barcode that the app shows for cash.</p>
    <label>Phone <input name="phone" value="2125550102" required /></label>
    <label>Dollars to deposit <input name="amount" type="number" min="1" value="80" /></label>
    <button>Scan</button>
    <output></output>
  </form>
  <script>
    ${raw(SCRIPT)}
  </script>`;
