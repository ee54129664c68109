const STORAGE_KEY = 'launch-arguments';

/**
 * In a browser the arguments stand in the query of the address the app was opened with. They are
 * kept for the tab's life, because navigation replaces the address and a reload must not lose them.
 */
export function readLaunchArguments(): Record<string, unknown> {
  const fromAddress = Object.fromEntries(
    Array.from(new URLSearchParams(window.location.search), ([name, text]) => [name, typed(text)]),
  );
  try {
    const kept = JSON.parse(window.sessionStorage.getItem(STORAGE_KEY) ?? '{}');
    const all = { ...kept, ...fromAddress };
    window.sessionStorage.setItem(STORAGE_KEY, JSON.stringify(all));
    return all;
  } catch {
    return fromAddress;
  }
}

function typed(text: string): unknown {
  if (text === 'true') return true;
  if (text === 'false') return false;
  if (!text.startsWith('{')) return text;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
