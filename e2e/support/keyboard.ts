import { expect, type Locator, type Page } from '@playwright/test';

const MOST_STEPS = 200;

/** Moves on with the Tab key until the control has the focus. */
export async function tabTo(control: Locator) {
  for (let step = 0; step < MOST_STEPS; step += 1) {
    if (await control.evaluate((element) => element === document.activeElement)) return;
    await control.page().keyboard.press('Tab');
  }
  await expect(control, 'the control that Tab should reach').toBeFocused();
}

/** Walks once through the page with the Tab key and gives the visible controls it never reached. */
export async function controlsOutOfReach(page: Page): Promise<string[]> {
  const unreached = await page.evaluateHandle(watchControls);
  const count = () => unreached.evaluate((controls) => controls.size);
  // A list may fetch more of them on the way; and whatever has the focus may go, which then starts over.
  const most = () => page.locator('a, button, input, select, textarea, [tabindex]').count();
  for (let steps = 0; steps < 10 + 2 * (await most()) && (await count()) > 0; steps += 10) {
    for (let step = 0; step < 10; step += 1) await page.keyboard.press('Tab');
  }
  // A toast may have gone by itself before its turn came.
  return unreached.evaluate((controls) =>
    Array.from(controls)
      .filter(({ isConnected }) => isConnected)
      .map(({ outerHTML }) => outerHTML.slice(0, 200)),
  );
}

/** Runs in the page: gives its controls, less each one that the focus has reached since. */
function watchControls(): Set<Element> {
  const dialogs = document.querySelectorAll('[aria-modal="true"]');
  const top = dialogs[dialogs.length - 1] ?? document;
  const controls = top.querySelectorAll<HTMLElement>(
    'a[href], button, input, select, textarea, [role=button], [role=link], [role=checkbox], [role=switch], [role=radio], [role=tab], [role=menuitem], [role=slider]',
  );
  const unreached = new Set<Element>(
    Array.from(controls).filter(
      (control) =>
        control.checkVisibility({ checkOpacity: true, checkVisibilityCSS: true }) &&
        // The keyboard empties a field by itself.
        !control.matches(':disabled, [aria-disabled=true], [aria-label=Clear][tabindex="-1"]') &&
        !control.closest('[inert], [aria-hidden=true]'),
    ),
  );
  // Within these groups the arrow keys move on, so Tab need only reach one of them.
  const groupOf = (control: Element) =>
    control.closest('[role=radiogroup], [role=tablist], [role=menu]') ?? control;
  document.addEventListener('focusin', ({ target }) => {
    for (const control of unreached) {
      if (groupOf(control).contains(target as Element)) unreached.delete(control);
    }
  });
  return unreached;
}
