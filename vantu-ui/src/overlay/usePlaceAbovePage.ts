import { useEffect, useState } from 'react';

/**
 * Where something lies over the page in a browser. Presses are heard there, and a screen reader calls all that stands in
 * such a place clickable, unless it has no role.
 */
export function usePlaceAbovePage(): HTMLElement {
  const [place] = useState(() => {
    const element = document.createElement('div');
    element.role = 'none';
    document.body.append(element);
    return element;
  });
  useEffect(() => {
    if (!place.isConnected) document.body.append(place);
    return () => place.remove();
  }, [place]);
  return place;
}
