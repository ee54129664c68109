const CONTROLS = 'a, button, [role]';

const findControl = ({ target }: MouseEvent) =>
  target instanceof Element ? target.closest(CONTROLS) : null;

/**
 * Many people double-click whatever they press. When the first click has opened another page, the second one is for
 * nothing there: it would press the button that now stands in the same place, or mark a word. A third one is meant:
 * some skip introductions by pressing on and on.
 */
export function dropStrayClicks() {
  let pressed: Element | null = null;
  const hear = (event: MouseEvent) => {
    const control = findControl(event);
    if (event.detail !== 2) {
      pressed = control;
    } else if (pressed && control !== pressed) {
      event.preventDefault();
      event.stopImmediatePropagation();
    }
  };
  document.addEventListener('mousedown', hear, true);
  document.addEventListener('click', hear, true);
}
