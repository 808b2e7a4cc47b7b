import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import type { Fields } from './fields';

dayjs.extend(customParseFormat);

/** What is wrong with a value, named by its place in the request; nothing when it is sound. */
export type Rule = (value: unknown, name: string) => string | undefined;

type Values = Record<string, unknown>;

/** Rules by the names of their fields, or those that are due with what else was sent. */
type Part = Record<string, Rule> | ((sent: Values) => Part[]);

/** What a whole request may be. */
export type Body = (fields: Fields) => string | undefined;

const shown = (value: unknown) => {
  const text = JSON.stringify(value);
  return text.length > 60 ? `${text.slice(0, 60)}…` : text;
};

const rule =
  (expected: string, isSound: (value: unknown) => boolean): Rule =>
  (value, name) => {
    if (value === undefined) return `${name} is missing`;
    return isSound(value) ? undefined : `${name} is ${shown(value)}, not ${expected}`;
  };

/** What a program writes where it has no text. */
const slips = /^(undefined|null|NaN|Invalid Date)$|\[object /;

export const matching = (pattern: RegExp, expected = `like ${pattern}`) =>
  rule(expected, (value) => typeof value === 'string' && pattern.test(value) && !slips.test(value));

export const text = matching(/\S/, 'a text');
export const anyText = matching(/^/, 'a text');
export const empty = matching(/^$/, 'empty');
/** An amount or a quantity, as a text also where numbers could be sent. */
export const decimal = matching(/^\d+(\.\d+)?$/, 'a decimal number');
export const digits = matching(/^\d+$/, 'digits');

export const pan = matching(/^[A-Z]{5}\d{4}[A-Z]$/, 'a PAN');
export const mobile = matching(/^\d{10}$/, 'a mobile number');

export const whole = rule('a whole number', Number.isInteger);
export const number = rule('a number', Number.isFinite);
export const yesOrNo = rule('true or false', (value) => typeof value === 'boolean');

export const oneOf = (...values: (string | number | boolean | null)[]) =>
  rule(`one of ${values.map((value) => JSON.stringify(value)).join(', ')}`, (value) =>
    values.includes(value as string),
  );

/** A day that exists, written in this way: "MMM DD, YYYY". */
export const day = (format: string) =>
  rule(`a day like ${format}`, (value) => {
    const readings = [dayjs(value as string), dayjs(value as string, format)];
    return readings.some((reading) => reading.isValid() && reading.format(format) === value);
  });

export const file = (type = /^/) =>
  rule('a file', (value) => {
    const { bytes, mimetype } = Object(value) as { bytes?: Buffer; mimetype?: string };
    return !!bytes?.length && type.test(mimetype ?? '');
  });

/** A field that may be left out. */
export const optional =
  (due: Rule): Rule =>
  (value, name) =>
    value === undefined ? undefined : due(value, name);

/** A field that is always there, and empty where there is nothing to say. */
export const orEmpty =
  (due: Rule): Rule =>
  (value, name) =>
    value === '' ? undefined : due(value, name);

export const either =
  (...dues: Rule[]): Rule =>
  (value, name) => {
    const faults = dues.map((due) => due(value, name));
    return faults.every(Boolean) ? faults[0] : undefined;
  };

export const list =
  (entry: Rule): Rule =>
  (value, name) =>
    Array.isArray(value)
      ? value.map((one, place) => entry(one, `${name}[${place}]`)).find(Boolean)
      : rule('a list', () => false)(value, name);

function shapeFor(parts: Part[], sent: Values): Record<string, Rule> {
  const shapes = parts.map((part) => (typeof part === 'function' ? shapeFor(part(sent), sent) : part));
  return Object.assign({}, ...shapes);
}

/** A form's texts are read as what they stand for, where a rule asks for that. */
const inForm =
  (due: Rule): Rule =>
  (value, name) => {
    const fault = due(value, name);
    const isWritten = typeof value === 'string' && /^(true|false|-?(0|[1-9]\d*)(\.\d+)?)$/.test(value);
    return fault && isWritten && !due(JSON.parse(value), name) ? undefined : fault;
  };

function faultOf(parts: Part[], sent: Values, within = '', read = (due: Rule) => due) {
  const shape = shapeFor(parts, sent);
  const unknown = Object.keys(sent).find((name) => !(name in shape));
  const faults = Object.entries(shape).map(([name, due]) => read(due)(sent[name], within + name));
  return faults.find(Boolean) ?? (unknown && `${within}${unknown} is unknown here`);
}

export const record =
  (...parts: Part[]): Rule =>
  (value, name) =>
    value && typeof value === 'object' && !Array.isArray(value)
      ? faultOf(parts, value as Values, `${name}.`)
      : rule('a record', () => false)(value, name);

/** A record that travels as a text. */
export const written =
  (due: Rule): Rule =>
  (value, name) => {
    try {
      return due(JSON.parse(value as string), name);
    } catch {
      return rule('JSON', () => false)(value, name);
    }
  };

/** A field whose value decides which others are due. It takes no value but these. */
export const per =
  (name: string, cases: Record<string, Part | Part[]>, values: (string | boolean)[] = Object.keys(cases)): Part =>
  (sent) => [{ [name]: oneOf(...values) }, ...[cases[String(sent[name])] ?? []].flat()];

/** A form, or what stands behind an address. A field that is sent twice is a list. */
export const form =
  (...parts: Part[]): Body =>
  ({ sent }) => {
    if (!Array.isArray(sent)) return 'a form is due, not JSON';
    const values: Values = {};
    for (const [name, value] of sent) values[name] = name in values ? [values[name], value].flat() : value;
    return faultOf(parts, values, '', inForm);
  };

export const json =
  (...parts: Part[]): Body =>
  ({ sent }) =>
    Array.isArray(sent) ? 'JSON is due, not a form' : faultOf(parts, sent, '');

/** No fields at all, in whatever form they do not come. */
export const nothing: Body = ({ sent }) => {
  const [name] = Array.isArray(sent) ? sent.flat() : Object.keys(sent);
  return name === undefined ? undefined : `${String(name)} is unknown here`;
};

/** Which client is meant, under the names that the endpoint has for the distributor and the client. */
export const clientBy = (arn: string, id: string) => ({ [arn]: whole, [id]: digits });

export const who = clientBy('arnId', 'clientId');
