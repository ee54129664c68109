import { useState } from 'react';

const FETCH_MS = 700;
const PAGE_LENGTH = 20;
const PAGE_COUNT = 4;
const FAILING_PAGE = 3;

const wait = () => new Promise((resolve) => setTimeout(resolve, FETCH_MS));

/** Numbers that come in pages, as from a back end that lets one request fail. */
export function useGalleryPages() {
  const [pages, setPages] = useState(1);
  const [requests, setRequests] = useState(1);
  const [isFetching, setIsFetching] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const fetchNext = async () => {
    setIsFetching(true);
    setRequests((count) => count + 1);
    await wait();
    const fails = pages + 1 === FAILING_PAGE && !hasFailed;
    setHasFailed(fails);
    if (!fails) setPages(pages + 1);
    setIsFetching(false);
  };
  const refresh = async () => {
    await wait();
    setPages(1);
    setRequests(1);
    setHasFailed(false);
  };
  return {
    numbers: Array.from({ length: pages * PAGE_LENGTH }, (_, index) => index + 1),
    requests,
    isFetching,
    hasFailed,
    fetchNext,
    hasMore: pages < PAGE_COUNT,
    refresh,
  };
}
