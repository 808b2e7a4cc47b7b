import type { Client } from './data/people';
import type { Fields } from './fields';
import type { State } from './state';
import type { Body } from './takes';

export interface Call {
  fields: Fields;
  state: State;
  /** Where the caller reaches this server; pictures and partner pages are named from there. */
  platform: string;
  outside: string;
  log: (line: string) => void;
}

export type Endpoint = (call: Call) => object | Promise<object>;

/** What the app has to send, or the request is turned away at the door, in this endpoint's own words. */
export interface Door {
  takes: Body;
  refuse: (msg: string) => object;
}

export interface Route extends Door {
  answer: Endpoint;
}

/** Routes by their literal path. They are POSTs; a path that starts with "GET " is the exception. */
export type Endpoints = Record<string, Route>;

export const accepted = (data: unknown, more: object = {}) => ({ status: 1, ...more, data });

export const refused = (msg: string) => ({ status: 0, msg });

/** A route: what it takes, what it answers, and how it refuses what it does not take. */
export const takes = (body: Body, answer: Endpoint, refuse: Door['refuse'] = refused): Route => ({
  takes: body,
  answer,
  refuse,
});

/** An endpoint for one client, whose distributor and own id travel under the names that it expects. */
export const forClient =
  (arnField: string, clientField: string, answer: (client: Client, call: Call) => object): Endpoint =>
  (call) => {
    const client = call.state.client(call.fields.number(arnField), call.fields.text(clientField));
    return client ? answer(client, call) : refused('We could not find this investor.');
  };
