// What the oldest browsers that the app serves lack of what it, or a library of its, asks for.

if (!('checkVisibility' in Element.prototype)) {
  Object.assign(Element.prototype, { checkVisibility });
}

/** Safari has it since 17.4. Chrome knows the newer names of these options only since 121. */
function checkVisibility(this: Element, options: CheckVisibilityOptions = {}): boolean {
  const { checkOpacity, checkVisibilityCSS } = options;
  if (this.getClientRects().length === 0) return false;
  if (checkVisibilityCSS && getComputedStyle(this).visibility !== 'visible') return false;
  for (let each: Element | null = this; checkOpacity && each; each = each.parentElement) {
    if (getComputedStyle(each).opacity === '0') return false;
  }
  return true;
}

if (!(Symbol.asyncIterator in ReadableStream.prototype)) {
  Object.assign(ReadableStream.prototype, { [Symbol.asyncIterator]: readAll });
}

/** Safari has no loops over a stream, by which a document's texts are read. */
async function* readAll<Piece>(this: ReadableStream<Piece>) {
  const reader = this.getReader();
  try {
    for (let read = await reader.read(); !read.done; read = await reader.read()) yield read.value;
  } finally {
    // Whoever leaves the loop wants no more of it.
    await reader.cancel();
    reader.releaseLock();
  }
}
