import { useEffect, useRef } from 'react';

/** Gives a function whose signal tells what a page has opened over itself that the customer has left the page. */
export function usePageSignal() {
  const page = useRef(new AbortController());
  useEffect(() => {
    const visit = new AbortController();
    page.current = visit;
    return () => visit.abort();
  }, []);
  return () => page.current.signal;
}
