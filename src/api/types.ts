export interface ApiRequest {
  url: string;
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  headers?: Record<string, string>;
  /** A form is sent as multipart, a record as JSON. */
  data?: FormData | object;
  timeout?: number;
  /** Ends the request early, as when the screen that asked has gone. */
  signal?: AbortSignal;
}

/** The platform's envelope. What counts as accepted differs by endpoint, so each caller tests for itself. */
export interface ApiReply<Data = any> {
  status?: number | boolean;
  data?: Data;
  msg?: string;
  message?: string;
}

export interface HttpReply<Body = ApiReply> {
  status: number;
  data: Body;
  /** The address that finally answered. */
  url: string;
}

/** Why no sound reply came: nothing reached the server, it took too long, or it answered with an error status. */
export type Loss = 'offline' | 'timeout' | 'status';

/**
 * How a request ends, always in one of three ways. `gone` means that whoever asked has left: the session
 * ended or the request was cancelled. There is nobody to show anything to. What was turned away has done nothing.
 */
export type Outcome<Body = ApiReply> =
  | ({ end: 'reply' } & HttpReply<Body>)
  | { end: 'failed'; kind: Loss; message: string; reply?: HttpReply<any> }
  | { end: 'gone'; isTurnedAway?: boolean };
