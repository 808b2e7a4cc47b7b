import { keepPreviousData, useInfiniteQuery, type InfiniteData } from '@tanstack/react-query';

import { answerOrThrow, queryClient } from '@/api/queries';
import type { Question } from '@/api/questions';

import { answerKey, usePull, type Asked } from './answers';

/** One page of a long list, with the number of entries that all pages hold together. */
export interface ListPage<Item> {
  items: Item[];
  total: number;
}

export interface AskedPages<Item> extends Asked<Item[]> {
  /** The entries still belong to the question before this one, whose answer is on its way. */
  isOutdated: boolean;
  hasMore: boolean;
  /** The next page was lost, and is not on its way. */
  isMoreMissing: boolean;
  askForMore: () => Promise<unknown>;
}

/** Follows a list that comes page by page, the first being page 1. To ask anew is to begin anew. */
export function usePages<Item>(pageOf: (page: number) => Question<ListPage<Item>>): AskedPages<Item> {
  const first = pageOf(1);
  const queryKey = [...answerKey(first), 'pages'];
  const { data, isFetching, isError, isPlaceholderData, hasNextPage, fetchNextPage, refetch } = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam, signal }) => answerOrThrow(pageOf(pageParam), signal),
    initialPageParam: 1,
    getNextPageParam({ items, total }, all, page) {
      const known = all.reduce((sum, one) => sum + one.items.length, 0);
      return items.length && known < total ? page + 1 : undefined;
    },
    placeholderData: keepPreviousData,
    gcTime: 0,
  });
  const askAgain = () => {
    queryClient.setQueryData<InfiniteData<ListPage<Item>>>(
      queryKey,
      (known) => known && { pages: known.pages.slice(0, 1), pageParams: known.pageParams.slice(0, 1) },
    );
    return refetch();
  };
  const hasMore = hasNextPage && !isPlaceholderData;
  return {
    answer: data?.pages.flatMap(({ items }) => items),
    isAsking: isFetching,
    isMissing: isError && data === undefined && !isFetching,
    isOutdated: isPlaceholderData,
    hasMore,
    isMoreMissing: hasMore && isError && !isFetching,
    askForMore: async () => isFetching || fetchNextPage(),
    ...usePull(askAgain),
    askAgain,
  };
}
