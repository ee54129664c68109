import { html, raw } from 'hono/html';

const SCRIPT = `
  const serve = (id, refusal, toOrder, till = 'banking') =>
    document.getElementById(id).addEventListener('submit', async (event) => {
      event.preventDefault();
      const form = new FormData(event.target, event.submitter);
      const { phone, amount, merchant, order } = Object.fromEntries(form);
      const body = JSON.stringify({ phone, ...toOrder(Number(amount), merchant, order) });
      const output = event.target.querySelector('output');
      output.textContent = '';
      const reply = await fetch('/sandbox/' + till, { method: 'POST', body });
      output.textContent = reply.ok ? 'Done' : refusal;
    });
  serve('cashier', 'There is no barcode that works', (amount) => ({ scan: { amount } }));
  serve('loan-scanner', 'There is no barcode that works', () => ({}), 'pos-loan');
  serve('card-terminal', 'The card is declined, or nothing was bought there to give back', (amount, merchant, order) => ({ [order]: { merchant, amount } }));
  serve('credit-terminal', 'The card is declined', (amount, merchant) => ({ purchase: { merchant, amount } }), 'credit-card');
`;

/** Plays the cashier for whoever tries cash at a register, a loan from there, or one of our cards. */
export const cashierForm = () => html`<form id="cashier">
    <p>Scans the barcode that the app shows for cash.</p>
    <label>Phone <input name="phone" value="2125550102" required /></label>
    <label>Dollars to deposit <input name="amount" type="number" min="1" value="80" /></label>
    <button>Scan</button>
    <output></output>
  </form>
  <form id="loan-scanner">
    <p>Scans the barcode of a loan. One that nobody has scanned for a day costs nothing.</p>
    <button>Scan</button>
    <output></output>
  </form>
  <form id="card-terminal">
    <p>
      Takes the debit card. At a shop that the app has an offer for, cash back comes a day later, and
      so do points. They go back with what the shop gives back.
    </p>
    <label>Phone <input name="phone" value="2125550102" required /></label>
    <label>Shop <input name="merchant" value="Copper &amp; Kiln" required /></label>
    <label>Dollars <input name="amount" type="number" min="0.01" step="0.01" value="50" required /></label>
    <button name="order" value="purchase">Charge the card</button>
    <button name="order" value="refund">Give it back</button>
    <output></output>
  </form>
  <form id="credit-terminal">
    <p>
      Takes the credit card. A day later the purchase is on the balance, and its points are there.
      A new card’s first bill comes after a month.
    </p>
    <label>Phone <input name="phone" value="2125550102" required /></label>
    <label>Shop <input name="merchant" value="Grovane" required /></label>
    <label>Dollars <input name="amount" type="number" min="0.01" step="0.01" value="50" required /></label>
    <button>Charge the card</button>
    <output></output>
  </form>
  <script>
    ${raw(SCRIPT)}
  </script>`;
