import { useEffect, useMemo, useState } from 'react';
import { createStore, useStore } from 'zustand';

import { currentSession } from '@/api/requestSession';
import { keyValueStore } from '@/platform/keyValueStore';
import { fieldsOf } from '@/utils/fields';

import { readRecord, save } from './storage';

/** The pages of a wizard, each a record of what was typed and chosen. */
type PagesOf<Papers> = { readonly [Page in keyof Papers]: object };

/** A page without a key is kept in memory alone. */
type KeysOf<Papers> = { readonly [Page in keyof Papers]?: string };

export type Change<Form> = (changes: Partial<Form> | ((form: Form) => Partial<Form>)) => void;

/** Milliseconds from a letter to its copy on the phone. */
const pause = 300;

/** A stored record in the form's own shape: a value of another type costs that field alone. */
export function restored<Value>(blank: Value, stored: unknown): Value {
  if (typeof blank !== 'object' || blank === null) return typeof stored === typeof blank ? (stored as Value) : blank;
  const fields = fieldsOf(stored);
  return Object.fromEntries(
    Object.entries(blank).map(([name, value]) => [name, restored(value, fields[name])]),
  ) as Value;
}

const without = (page: object, passing: readonly string[]) =>
  Object.fromEntries(Object.entries(page).filter(([field]) => !passing.includes(field)));

/**
 * The half-filled pages of a wizard, with a copy on the phone for the day on which the investor comes back. They
 * belong to the session in which they were opened: after a sign-out nothing more is written. Fields that are `passing`,
 * such as a picture whose file will be gone, are in no copy.
 */
export function openDraft<Papers extends PagesOf<Papers>>(
  blank: Papers,
  keys: KeysOf<Papers>,
  passing: readonly string[] = [],
) {
  const owner = currentSession();
  const papers = createStore<Papers>(() => blank);
  const pages = Object.keys(keys) as (keyof Papers)[];
  let written = blank;
  let isOpen = true;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    if (!isOpen || owner !== currentSession()) return;
    const now = papers.getState();
    for (const page of pages) if (now[page] !== written[page]) void save(keys[page]!, without(now[page], passing));
    written = now;
  };
  const stopWatching = papers.subscribe(() => {
    timer ??= setTimeout(write, pause);
  });

  return {
    papers,
    /** Opens the pages as they were left on this phone, or what `latest` makes of them, which replaces the copies. */
    async read(latest = async (copies: Papers) => copies) {
      const stored = await Promise.all(pages.map((page) => readRecord(keys[page]!)));
      const copies = restored(blank, Object.fromEntries(pages.map((page, index) => [page, stored[index]])));
      const opened = await latest(copies);
      written = copies;
      papers.setState(opened);
      write();
    },
    /** What still waits is written. */
    close() {
      stopWatching();
      write();
      isOpen = false;
    },
    /** The papers have served: no copy stays, and none comes back. */
    forget() {
      isOpen = false;
      keyValueStore.removeMany(Object.values<string>(keys as Record<string, string>)).catch(() => {});
    },
  };
}

export type WizardDraft<Papers extends PagesOf<Papers>> = ReturnType<typeof openDraft<Papers>>;

/** A wizard's draft for as long as it is open; nothing until it has been read, so that no late copy covers new letters. */
export function useDraft<Papers extends PagesOf<Papers>>(
  open: () => WizardDraft<Papers>,
  latest?: Parameters<WizardDraft<Papers>['read']>[0],
) {
  const [draft] = useState(open);
  const [isRead, setIsRead] = useState(false);
  const [start] = useState(() => latest);
  useEffect(() => {
    void draft.read(start).then(() => setIsRead(true));
    return draft.close;
  }, [draft, start]);
  return isRead ? draft : undefined;
}

/** One page of a draft. A view is drawn anew for the letters of its own page alone. */
export function useDraftPage<Papers extends PagesOf<Papers>, Name extends keyof Papers>(
  draft: WizardDraft<Papers>,
  name: Name,
) {
  const form = useStore(draft.papers, (papers) => papers[name]);
  const change = useMemo<Change<Papers[Name]>>(
    () => (changes) =>
      draft.papers.setState((papers) => {
        const present = papers[name];
        const changed = typeof changes === 'function' ? changes(present) : changes;
        return { [name]: { ...present, ...changed } } as unknown as Partial<Papers>;
      }),
    [draft, name],
  );
  return [form, change] as const;
}
