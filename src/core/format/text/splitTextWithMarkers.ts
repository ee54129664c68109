export type TextRun = { text: string; isMarker: boolean };

/** Cuts a sentence around the words that can be pressed; of two that begin alike the longer one counts. */
export function splitTextWithMarkers({
  text,
  markers,
}: {
  text: string | undefined;
  markers: string[];
}): TextRun[] {
  const longestFirst = markers.filter(Boolean).sort((one, other) => other.length - one.length);
  const runs: TextRun[] = [];
  let rest = text ?? '';
  while (rest) {
    const found = findEarliest(rest, longestFirst);
    if (!found) return [...runs, { text: rest, isMarker: false }];
    if (found.position > 0) runs.push({ text: rest.slice(0, found.position), isMarker: false });
    runs.push({ text: found.marker, isMarker: true });
    rest = rest.slice(found.position + found.marker.length);
  }
  return runs;
}

function findEarliest(text: string, markers: string[]) {
  return markers
    .map((marker) => ({ marker, position: text.indexOf(marker) }))
    .filter(({ position }) => position >= 0)
    .sort((one, other) => one.position - other.position)[0];
}
