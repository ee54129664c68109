import type { Page } from '@playwright/test';

/** The page's texts of which a part is out of view, with no way to scroll there. */
export const cutTexts = (page: Page) =>
  page.evaluate(() => {
    // A space at the end of a line may reach out.
    const SPACE = 6;
    const isCut = (text: Text) => {
      const range = document.createRange();
      range.selectNodeContents(text);
      const words = range.getBoundingClientRect();
      const scrolls = { x: false, y: false };
      for (let part = text.parentElement; part; part = part.parentElement) {
        const { overflowX, overflowY } = getComputedStyle(part);
        const room = part.getBoundingClientRect();
        scrolls.x ||= /auto|scroll/.test(overflowX);
        scrolls.y ||= /auto|scroll/.test(overflowY);
        const isOutside = {
          x: words.left < room.left - SPACE || words.right > room.right + SPACE,
          y: words.top < room.top - SPACE || words.bottom > room.bottom + SPACE,
        };
        if (!scrolls.x && overflowX !== 'visible' && isOutside.x) return true;
        if (!scrolls.y && overflowY !== 'visible' && isOutside.y) return true;
      }
      return words.width > 0 && !scrolls.x && words.right > window.innerWidth + SPACE;
    };
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const cut: string[] = [];
    while (texts.nextNode()) {
      const text = texts.currentNode as Text;
      const parent = text.parentElement;
      const isSeen =
        parent?.checkVisibility({ checkOpacity: true, checkVisibilityCSS: true }) &&
        parent.clientWidth > 1 &&
        !parent.closest('[aria-hidden=true], [inert], svg, [aria-live]');
      if (isSeen && text.data.trim() && isCut(text)) cut.push(text.data);
    }
    return cut;
  });
