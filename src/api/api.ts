import axios, { AxiosHeaders, isAxiosError, type AxiosResponse } from 'axios';

import { getBaseURL } from '@/config/environment';

import { getHeaders, getZentaroHeaders } from './headers';
import { notePlatformTime } from './platformTime';
import { currentSession, trackRequest } from './requestSession';
import type { ApiReply, ApiRequest, HttpReply, Loss, Outcome } from './types';

export const TIMEOUT_SECONDS = 100;
export const HTTP_STATUS_CODE = { SUCCESS_OK: 200, UNAUTHORISED_TOKEN: 401 };
export const METHOD_TYPE = { GET: 'GET', POST: 'POST', PUT: 'PUT', PATCH: 'PATCH', DELETE: 'DELETE' } as const;

const contentTypeOf = (data: unknown) => (data instanceof FormData ? 'multipart/form-data' : 'application/json');

const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
};

const isOnPlatform = (address: string) => originOf(address) === originOf(getBaseURL());

let endSession = () => true;

/**
 * The platform's 401 ends the session; the top of the tree says what that means for the screens, and whether there was
 * one: a sign-in that is answered so has failed like any other.
 */
export function onSessionEnded(listener: () => boolean) {
  endSession = listener;
}

function toReply({ status, data, headers, request, config }: AxiosResponse): HttpReply<any> {
  const url = request?.responseURL || config.url || '';
  if (isOnPlatform(url)) notePlatformTime(AxiosHeaders.from(headers as AxiosHeaders).get('date'));
  return { status, data, url };
}

/** Sends one request. It never throws and never leaves its caller waiting. */
export async function api<Body = ApiReply>(request: ApiRequest): Promise<Outcome<Body>> {
  const { url, method = METHOD_TYPE.POST, data, timeout = TIMEOUT_SECONDS * 1000 } = request;
  const headers = { ...getHeaders({ contentType: contentTypeOf(data) }), ...request.headers };
  const session = currentSession();
  const { signal, done } = trackRequest(request.signal);

  let reply: HttpReply<any> | undefined;
  let failure: string | undefined;
  let kind: Loss = 'offline';
  try {
    reply = toReply(
      await axios.request({
        url,
        method,
        data,
        timeout,
        signal,
        headers: isOnPlatform(url) ? { ...headers, ...getZentaroHeaders() } : headers,
      }),
    );
  } catch (error) {
    // Only the text goes on: the failure itself holds the request with whatever secret it carried.
    failure = error instanceof Error ? error.message : String(error);
    if (isAxiosError(error)) {
      if (error.response) reply = toReply(error.response);
      if (reply) kind = 'status';
      else if (error.code === 'ECONNABORTED' || error.code === 'ETIMEDOUT') kind = 'timeout';
      else if (!/network/i.test(failure)) failure = `Network Error: ${failure}`;
    }
  } finally {
    done();
  }

  if (signal.aborted || session !== currentSession()) return { end: 'gone' };
  const isUnauthorised = reply?.status === HTTP_STATUS_CODE.UNAUTHORISED_TOKEN && isOnPlatform(reply.url);
  if (isUnauthorised && endSession()) return { end: 'gone', isTurnedAway: true };
  if (failure !== undefined) return { end: 'failed', kind, message: failure, reply };
  return { end: 'reply', ...(reply as HttpReply<Body>) };
}
