/** What is neither a text nor a number keeps its place in the list without being shown. */
export type DropDownEntry = string | number | boolean | null | undefined;

export interface DropDownRow<Entry> {
  entry: Entry;
  /** What the caller is told: the place in its own list, or in the narrowed one. */
  position: number;
}

export interface SearchOptions {
  showSearchBar?: boolean;
  /** The length of the search text from which on the list is narrowed. */
  defaultSearchTextLength?: number;
  /** Positions then count the entries found, not the whole list. */
  shouldUseFilterForSearch?: boolean;
}

export const hasLabel = (entry: DropDownEntry) => typeof entry === 'number' || (typeof entry === 'string' && !!entry);

export function rowsOf<Entry extends DropDownEntry>(
  list: readonly Entry[],
  searchText: string,
  { showSearchBar, defaultSearchTextLength = 0, shouldUseFilterForSearch }: SearchOptions,
): DropDownRow<Entry>[] {
  const sought = showSearchBar && searchText.length >= defaultSearchTextLength ? searchText.toLowerCase() : '';
  const isFound = (entry: Entry) =>
    String(entry ?? '')
      .toLowerCase()
      .includes(sought);
  const counted = shouldUseFilterForSearch ? list.filter(isFound) : list;
  return counted
    .map((entry, position) => ({ entry, position }))
    .filter(({ entry }) => hasLabel(entry) && isFound(entry));
}
