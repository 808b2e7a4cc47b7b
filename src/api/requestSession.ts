/**
 * Every request belongs to the session in which it was sent. When that session ends, its requests are
 * cancelled, and whatever still arrives finds its session over.
 */
let session = Symbol('session');
const underWay = new Set<AbortController>();

export const currentSession = () => session;

export function endRequests() {
  session = Symbol('session');
  for (const request of underWay) request.abort();
  underWay.clear();
}

export function trackRequest(signal?: AbortSignal) {
  const controller = new AbortController();
  const abort = () => controller.abort();
  if (signal?.aborted) abort();
  signal?.addEventListener('abort', abort);
  underWay.add(controller);
  return {
    signal: controller.signal,
    done() {
      underWay.delete(controller);
      signal?.removeEventListener('abort', abort);
    },
  };
}
