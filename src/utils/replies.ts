import { textOf, textsOf } from './fields';

/** What the lending partner holds against the fields of a form, one line for each. */
export const handleValidation = (reply?: { msg?: string; data?: unknown } | null): string | undefined => {
  if (reply && !reply.data) return reply.msg;
  const { data } = reply ?? {};
  const texts = typeof data === 'object' ? Object.values(data ?? {}) : [data];
  const faults = texts
    .map((fault) => textOf(fault) || textsOf(fault).join())
    .flatMap((fault) => (fault ? `${fault}\n` : []));
  return `Something went wrong..${faults.join('')}`;
};
