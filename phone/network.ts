type Files = ReadonlyMap<string, string>;

interface Part {
  fieldName: string;
  string?: string;
  /** Of a file in the text's place. */
  uri?: string;
  name?: string;
  type?: string;
}

interface Sent {
  string?: string;
  formData?: Part[];
}

interface Query {
  method: string;
  url: string;
  headers: Record<string, string> | [string, string][];
  data: Sent;
}

function bodyOf({ string, formData }: Sent, files: Files) {
  if (!formData) return string;
  const form = new FormData();
  for (const { fieldName, string: value, uri, name, type } of formData) {
    if (uri) form.append(fieldName, new Blob([files.get(uri)!], { type }), name);
    else form.append(fieldName, value!);
  }
  return form;
}

/** The phone's HTTP client, which reports to the app by events. */
export function createNetwork(
  emit: (event: string, content: unknown[]) => void,
  reach: (url: string) => string,
  files: Files,
) {
  const underWay = new Map<number, AbortController>();

  async function send(id: number, { method, url, headers, data }: Query) {
    const request = new AbortController();
    underWay.set(id, request);
    let failure: string | undefined;
    try {
      const address = reach(url);
      const response = await fetch(address, { method, headers, body: bodyOf(data, files), signal: request.signal });
      const replyHeaders = Object.fromEntries(response.headers);
      emit('didReceiveNetworkResponse', [id, response.status, replyHeaders, response.url.replace(address, url)]);
      emit('didReceiveNetworkData', [id, await response.text()]);
    } catch (error) {
      failure = String(error);
    }
    if (!request.signal.aborted) emit('didCompleteNetworkResponse', [id, failure, false]);
    underWay.delete(id);
  }

  let lastId = 0;
  const events = { addListener() {}, removeListeners() {} };
  const abortRequest = (id: number) => underWay.get(id)?.abort();
  return {
    isQuiet: () => !underWay.size,
    ios: {
      ...events,
      abortRequest,
      sendRequest(query: Query, callback: (id: number) => void) {
        callback(++lastId);
        void send(lastId, query);
      },
    },
    android: {
      ...events,
      abortRequest,
      sendRequest: (method: string, url: string, id: number, headers: [string, string][], data: Sent) =>
        void send(id, { method, url, headers, data }),
    },
  };
}
