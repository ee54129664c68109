import type { Motion } from './motions';
import { prefersReducedMotion } from './prefersReducedMotion';

const lookOf = ({ opacity, translateX = 0, translateY = 0, scale = 1 }: Motion): Keyframe => ({
  opacity,
  transform: `translate(${translateX}px, ${translateY}px) scale(${scale})`,
});

/** Moves an element of the page from the look given to its own. */
export function enterElement(element: HTMLElement, motion: Motion) {
  if (prefersReducedMotion()) return;
  element.animate([lookOf(motion), {}], {
    duration: motion.durationMs,
    delay: motion.delayMs,
    easing: 'ease-out',
    fill: 'backwards',
  });
}

/** Leaves a picture of an element that is about to be taken away, and moves it to the look given. */
export function leaveElement(element: HTMLElement, motion: Motion) {
  const { parentElement, offsetLeft, offsetTop, offsetWidth, offsetHeight } = element;
  if (!parentElement || prefersReducedMotion()) return;
  const picture = element.cloneNode(true) as HTMLElement;
  for (const part of [picture, ...picture.querySelectorAll('*')]) {
    part.removeAttribute('data-testid');
    part.removeAttribute('id');
  }
  picture.inert = true;
  Object.assign(picture.style, {
    position: 'absolute',
    margin: '0',
    left: `${offsetLeft}px`,
    top: `${offsetTop}px`,
    width: `${offsetWidth}px`,
    height: `${offsetHeight}px`,
  });
  parentElement.append(picture);
  const end = picture.animate([{}, lookOf(motion)], {
    duration: motion.durationMs,
    easing: 'ease-in',
  });
  end.onfinish = () => picture.remove();
}
