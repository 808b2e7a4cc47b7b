import { useEffect, useRef } from 'react';

import { api } from '@/api/api';
import { formOf } from '@/api/form';
import type { ApiReply } from '@/api/types';
import { toastForCommonError } from '@/components/messages';

type Fields = Parameters<typeof formOf>[0];

/**
 * Sends a screen's forms. What comes back is the platform's reply, or nothing: then the investor has been told
 * that it was lost, or has left the screen and is told nothing more.
 */
export function usePost() {
  const stay = useRef<AbortController>(undefined);
  useEffect(() => {
    const controller = new AbortController();
    stay.current = controller;
    return () => controller.abort();
  }, []);

  return async <Reply = ApiReply>(
    url: string,
    fields: Fields,
    tellLoss: (message: string) => void = toastForCommonError,
  ): Promise<Reply | undefined> => {
    const outcome = await api<Reply>({ url, data: formOf(fields), signal: stay.current?.signal });
    if (outcome.end === 'reply' && outcome.data) return outcome.data;
    if (outcome.end !== 'gone') tellLoss(outcome.end === 'failed' ? outcome.message : 'an empty reply');
    return undefined;
  };
}
