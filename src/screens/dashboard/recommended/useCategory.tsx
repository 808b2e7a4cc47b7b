import { useState } from 'react';

import { toastForCommonError } from '@/components/messages';
import { useAction } from '@/session/actions';

import type { CategorySchemes } from './CategorySchemes';

interface Opened {
  categoryId: string | number;
  Schemes: typeof CategorySchemes;
}

/** The recommended schemes of a category. Their file is fetched when the first one is opened. */
export function useCategory() {
  const [opened, setOpened] = useState<Opened>();
  const [openCategory] = useAction(['recommended funds'], async (categoryId: string | number, isInFront) => {
    const file = await import('./CategorySchemes').catch(() => toastForCommonError());
    if (file && isInFront()) setOpened({ categoryId, Schemes: file.CategorySchemes });
  });
  const schemes = opened && <opened.Schemes categoryId={opened.categoryId} onClose={() => setOpened(undefined)} />;
  return { openCategory, schemes };
}
