/** Browsers tell nothing of the on-screen keyboard but the room that it leaves. */
export function getKeyboardInset(): number {
  const { visualViewport, innerHeight } = window;
  return visualViewport ? innerHeight - visualViewport.height * visualViewport.scale : 0;
}
