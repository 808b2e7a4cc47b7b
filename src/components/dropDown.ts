/** A row's content; anything that is neither text nor number holds its place without being shown. */
export type DropDownEntry = string | number | boolean | null | undefined;

export interface DropDownRow<Entry> {
  entry: Entry;
  /** What the caller is told: the place in its own list, or in the narrowed one. */
  position: number;
}

interface Narrowing {
  searchText: string;
  showSearchBar?: boolean;
  defaultSearchTextLength?: number;
  shouldUseFilterForSearch?: boolean;
}

export const hasLabel = (entry: unknown) => typeof entry === 'number' || (typeof entry === 'string' && entry !== '');

export function rowsOf<Entry extends DropDownEntry>(list: readonly Entry[], narrowing: Narrowing) {
  const { searchText, showSearchBar, defaultSearchTextLength = 0, shouldUseFilterForSearch } = narrowing;
  const isNarrowed = !!showSearchBar && searchText.length >= defaultSearchTextLength;
  const sought = searchText.toLowerCase();
  const matches = ({ entry }: DropDownRow<Entry>) =>
    String(entry ?? '')
      .toLowerCase()
      .includes(sought);

  const all = list.map((entry, position): DropDownRow<Entry> => ({ entry, position }));
  const found = isNarrowed ? all.filter(matches) : all;
  const counted = shouldUseFilterForSearch ? found.map(({ entry }, position) => ({ entry, position })) : found;
  return counted.filter(({ entry }) => hasLabel(entry));
}
