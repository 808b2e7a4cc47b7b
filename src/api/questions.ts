import { fieldsOf, listIn, messageOf, type Fields } from '@/utils/fields';

import { api } from './api';
import { formOf, type FormFields } from './form';
import type { ApiRequest, Loss, Outcome } from './types';

/**
 * A question to the platform or to a partner, as data. The request itself is the key of its answer, so an answer
 * never stands under another question.
 */
export interface Question<Answer> {
  url: string;
  /** What is asked for, where several requests ask for one thing: the latest answer then stands for all of them. */
  about?: string;
  /** POST, unless the endpoint wants another one. */
  method?: ApiRequest['method'];
  /** Sent as a form, in this order; a ready one may hold files. */
  form?: FormFields | FormData;
  /** Sent as a record. */
  json?: object;
  headers?: ApiRequest['headers'];
  timeout?: number;
  /** Shapes an accepted reply. Nothing means that the endpoint has refused: each has its own test of that. */
  read: (reply: Fields) => Answer | undefined;
  /** Finds the reason of a refusal where the endpoint does not tell it in the usual place. */
  reason?: (reply: Fields) => string;
  /** Hears every reply, for what comes beside the answer, in a refusal too, and when it was asked for. */
  notice?: (reply: Fields, askedAt: number) => void;
  words?: Words;
}

/** What the investor hears of a failure. An empty text says nothing, a missing one leaves the usual words. */
export interface Words {
  /** A refusal comes as an alert with this title, not as a toast. */
  title?: string;
  /** In place of the platform's own. */
  refused?: string;
  /** A function gets the reason that came with an error status, if there was one. */
  lost?: string | ((reason: string) => string | undefined);
  /** Where a phone without network is told otherwise than a lost reply. */
  offline?: string;
}

type Reader<Answer> = (reply: Fields) => Answer | undefined;

/** For endpoints that accept with any `status` that is set, … */
export const ifSet =
  <Answer>(read: Reader<Answer>): Reader<Answer> =>
  (reply) =>
    reply.status ? read(reply) : undefined;

/** … with the boolean alone, … */
export const ifTrue =
  <Answer>(read: Reader<Answer>): Reader<Answer> =>
  (reply) =>
    reply.status === true ? read(reply) : undefined;

/** … or with the number alone. */
export const ifOne =
  <Answer>(read: Reader<Answer>): Reader<Answer> =>
  (reply) =>
    reply.status === 1 ? read(reply) : undefined;

/** Without a `status` a reply says neither yes nor no. */
export const hasStatus = ({ status }: Fields) => status !== undefined && status !== null;

/** Where a refusal is read as "there are none", it proves nothing all the same. */
export const saysNo = (reply: Fields) => hasStatus(reply) && !reply.status;

/** For what a refusal says that there is none of. */
export const orNone =
  <Answer>(none: Answer, read: Reader<Answer>): Reader<Answer> =>
  (reply) => {
    if (reply.status) return read(reply);
    return saysNo(reply) ? none : undefined;
  };

/** The same for lists. A reply without the list that it announces says nothing. */
export const listOrNone = <Item>(read: (entry: Fields) => Item) => orNone<Item[]>([], ({ data }) => listIn(data, read));

/** How a question ends. A refusal brings the platform's words; so may a reply with an error status. */
export type Told<Answer> =
  | { end: 'accepted'; answer: Answer; reply: Fields }
  | { end: 'refused'; message: string; reply: Fields }
  | { end: 'lost'; kind: Loss; status?: number; message: string; reply: Fields }
  | Extract<Outcome, { end: 'gone' }>;

const isRecord = (data: unknown) => typeof data === 'object' && data !== null;

const writtenOut: Partial<Record<string, unknown>> = { '0': 0, '1': 1, false: false, true: true };

/** A platform may write its yes or no as a text. Any text is set, so a "0" would pass for a yes. */
function replyOf(data: unknown): Fields {
  const reply = fieldsOf(data);
  return typeof reply.status === 'string' ? { ...reply, status: writtenOut[reply.status] ?? reply.status } : reply;
}

/** Puts a question once. It always ends, and never throws. */
export async function sendQuestion<Answer>(question: Question<Answer>, signal?: AbortSignal): Promise<Told<Answer>> {
  const { url, method, form, json, headers, timeout, read, notice, reason = messageOf } = question;
  const data = form && !(form instanceof FormData) ? formOf(form) : (form ?? json);
  const askedAt = Date.now();
  const outcome = await api<unknown>({ url, method, data, headers, timeout, signal });
  if (outcome.end === 'gone') return outcome;
  if (outcome.end === 'failed') {
    const reply = fieldsOf(outcome.reply?.data);
    return { end: 'lost', kind: outcome.kind, status: outcome.reply?.status, message: reason(reply), reply };
  }
  // An empty reply or a page comes from something on the way, and tells nothing of what the endpoint has done.
  if (!isRecord(outcome.data)) return { end: 'lost', kind: 'status', status: outcome.status, message: '', reply: {} };
  const reply = replyOf(outcome.data);
  notice?.(reply, askedAt);
  const answer = read(reply);
  if (answer === undefined) return { end: 'refused', message: reason(reply), reply };
  return { end: 'accepted', answer, reply };
}

/** Neither a reply without a word refuses, nor a yes without what belongs to it. */
const isUnclear = (reply: Fields, hasReason: boolean) =>
  hasStatus(reply) ? Boolean(reply.status) && !hasReason : !messageOf(reply);

/**
 * Puts a question that acts, and tells a no from a lost reply. An error status that brings its reason is the platform's
 * own no, but from 500 on the work may be done all the same. A reply that says neither yes nor no is a lost one.
 */
export async function sendAct<Answer>(question: Question<Answer>): Promise<Told<Answer>> {
  const told = await sendQuestion(question);
  if (told.end !== 'lost' && told.end !== 'refused') return told;
  // Some endpoints have words of their own for a reply without any.
  const hasReason = told.message !== (question.reason?.({}) ?? '');
  if (told.end === 'refused') return isUnclear(told.reply, hasReason) ? { ...told, end: 'lost', kind: 'status' } : told;
  const isNo = told.kind === 'status' && (told.status ?? 500) < 500 && hasReason;
  return isNo ? { ...told, end: 'refused' } : told;
}
