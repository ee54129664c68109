/*
 * Holds the lender's disclosure as an HTML page with placeholders like {{APR}} and fills in the
 * figures. fillDocument applies the entries one after another to the growing text, replacing every
 * occurrence of a name, so a placeholder inside one value can still be filled by a later entry. A
 * name with no entry stays in the text, which lets the caller notice that a figure is missing.
 * Entries with an empty name are skipped, because replaceAll would put their value between all
 * characters.
 */
import { COLORS } from 'vantu-ui/theme/colors';
import type { InlineAgreementData } from '@/domain/posLoan/endpoints';

/**
 * The theme's colours go into the template when the module loads; the double-braced names are left
 * for fillDocument.
 */
const { colors } = COLORS;

/** What the lender must tell before somebody borrows. Its figures come with the application. */
export const posLoanInlineTilaHTMLTemplate = `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Truth in lending</title>
<style>
  :root { color-scheme: dark; }
  body { margin: 0; padding: 16px; color: ${colors.contentPrimary}; background: ${colors.backgroundTertiary}; font: 15px/1.45 system-ui, sans-serif; overflow-wrap: anywhere; }
  h1 { margin: 0 0 4px; font-size: 18px; }
  h2 { margin: 24px 0 4px; font-size: 15px; }
  p { margin: 0 0 8px; }
  dl { margin: 16px 0 0; border: 1px solid ${colors.borderInputSecondary}; border-radius: 8px; }
  dl div { padding: 12px; }
  dl div + div { border-top: 1px solid ${colors.borderInputSecondary}; }
  dt { font-weight: 600; }
  dd { margin: 0; }
  dd.figure { font-size: 20px; font-weight: 600; }
  .main { border-left: 4px solid ${colors.contentPrimary}; }
  .main dd.figure { font-size: 24px; }
</style>
</head>
<body>
<h1>Truth in lending disclosure</h1>
<p>Lender: Vostrel<br>Borrower: {{BORROWER}}</p>
<dl>
  <div class="main"><dt>Annual percentage rate</dt><dd class="figure">{{APR}}</dd><dd>The cost of your credit as a yearly rate.</dd></div>
  <div class="main"><dt>Finance charge</dt><dd class="figure">{{FINANCE_CHARGE}}</dd><dd>The dollar amount the credit will cost you.</dd></div>
  <div><dt>Amount financed</dt><dd class="figure">{{AMOUNT_FINANCED}}</dd><dd>The amount of credit provided to you or on your behalf.</dd></div>
  <div><dt>Total of payments</dt><dd class="figure">{{TOTAL_OF_PAYMENTS}}</dd><dd>The amount you will have paid after you have made all payments as scheduled.</dd></div>
</dl>
<h2>Your payments</h2>
<p>Down payment, due today: {{DOWN_PAYMENT}}</p>
<p>{{NUMBER_OF_PAYMENTS}} payments of {{PAYMENT_AMOUNT}}. The first is due on {{FIRST_DUE_DATE}}. The last may differ by a few cents.</p>
<h2>More about your loan</h2>
<p>Your credit agreement tells you about late payments, default, paying early, and any refunds or penalties.</p>
</body>
</html>`;

/**
 * Must cover the same characters as the pattern in escapeHtml: one that stood in the pattern alone
 * would pass through unescaped.
 */
const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/**
 * Works in one pass, so the ampersand of a new entity isn't escaped again: "a < b & c" becomes "a
 * &lt; b &amp; c".
 */
const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => ENTITIES[sign] ?? sign);

/** Writes the figures into the document, as text whatever they hold. */
export const fillDocument = (template: string, data: InlineAgreementData) =>
  data.reduce(
    (text, { variable_name, value }) =>
      // A text in place of the function would have signs with a meaning of their own: "$&".
      variable_name ? text.replaceAll(variable_name, () => escapeHtml(value)) : text,
    template,
  );
