import { textOf, textsOf } from './fields';

/** What a refused reply says, for a toast; nothing when it has no message. Questions find theirs with `messageOf`. */
export const showApiMessages = (reply: object): string | undefined => {
  const fields = reply as Record<string, unknown>;
  const key = ['msg', 'message', 'messages'].find((name) => name in fields);
  const message = key && fields[key];
  return typeof message === 'string' ? message : JSON.stringify(message);
};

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
