import type { BackendRequest } from './http';
import { type Route, type RouteContext, refusal } from './routes';

type Members = Record<string, unknown>;

/** Tells what is wrong with a value; `name` is the way to it from the body. */
interface Check<Value> {
  (value: unknown, name: string, body: Members): string[];
  /** Never there: it carries the type. */
  passes?: Value;
}

/**
 * A body is declared as it has to look: `{ name: aText, days: [{ steps: aNumber, rating: ifGiven(aNumber) }] }`. A group
 * has no other members than those it names, so that a misspelt one doesn't pass for one that was left out.
 */
export type Demand = Check<unknown> | readonly [item: Demand] | Group;

export interface Group {
  readonly [member: string]: Demand;
}

/** The type of what meets the demand. */
export type Demanded<D> =
  D extends Check<infer Value>
    ? Value
    : D extends readonly [infer Item]
      ? Demanded<Item>[]
      : { -readonly [Member in keyof D]: Demanded<D[Member]> };

const isGroup = (value: unknown): value is Members =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const notA = (wanted: string, value: unknown, name: string) => [
  value === undefined ? `falta ${name}` : `${name} deve ser ${wanted}`,
];

function faultsOf(demand: Demand, value: unknown, name: string, body: Members): string[] {
  if (typeof demand === 'function') return demand(value, name, body);
  if (!isGroup(demand))
    return Array.isArray(value)
      ? value.flatMap((item, index) => faultsOf(demand[0], item, `${name}[${index}]`, body))
      : notA('uma lista', value, name);
  if (!isGroup(value)) return notA('um objeto', value, name);
  const strangers = Object.keys(value).filter((member) => !Object.hasOwn(demand, member));
  return [
    ...strangers.map((member) => `${name}.${member} não existe`),
    ...Object.entries(demand).flatMap(([member, inner]) =>
      faultsOf(inner, value[member], `${name}.${member}`, body),
    ),
  ];
}

const check =
  <Value>(wanted: string, fits: (value: unknown) => boolean): Check<Value> =>
  (value, name) =>
    fits(value) ? [] : notA(wanted, value, name);

const isTime = (value: unknown, form = /./) =>
  typeof value === 'string' && form.test(value) && !Number.isNaN(Date.parse(value));

export const aText = check<string>('um texto', (value) => typeof value === 'string');
export const aFlag = check<boolean>('true ou false', (value) => typeof value === 'boolean');
export const aNumber = check<number>('um número', Number.isFinite);
export const aNumberOrDigits = check<number | string>(
  'um número',
  (value) => Number.isFinite(value) || (typeof value === 'string' && /^\d+$/.test(value)),
);

export const aDay = check<string>('um dia (AAAA-MM-DD)', (value) => isTime(value, /^\d{4}-\d\d-\d\d$/));

/** As the app writes it: without its offset it would be another moment on the server. */
export const aMoment = check<string>('data e hora com fuso (ISO 8601)', (value) =>
  isTime(value, /^\d{4}-\d\d-\d\dT[\d:.]+(Z|[+-]\d\d:\d\d)$/),
);

/** Passed on in whatever form the watch wrote it. */
export const aWatchMoment = check<string | number>(
  'data e hora',
  (value) => Number.isFinite(value) || isTime(value),
);

export const anyOf = <const Value>(...values: Value[]) =>
  check<Value>(values.join(' ou '), (value) => values.includes(value as Value));

export const orNull =
  <const D extends Demand>(demand: D): Check<Demanded<D> | null> =>
  (value, name, body) =>
    value === null ? [] : faultsOf(demand, value, name, body);

/** May be left out, unless the rest of the body asks for it. */
export const ifGiven =
  <const D extends Demand>(demand: D, isNeeded = (_body: Members) => false): Check<Demanded<D> | undefined> =>
  (value, name, body) =>
    value === undefined && !isNeeded(body) ? [] : faultsOf(demand, value, name, body);

/** Members of the body that come all together or not at all. */
export function together<const G extends Group>(group: G) {
  const anyCame = (body: Members) => Object.keys(group).some((member) => body[member] !== undefined);
  return Object.fromEntries(
    Object.entries(group).map(([member, demand]) => [member, ifGiven(demand, anyCame)]),
  ) as { [Member in keyof G]: Check<Demanded<G[Member]> | undefined> };
}

/** A fault in one record is as a rule in all of them. */
const FAULTS_TOLD = 3;

/** A route that answers only a body that meets the demand, and refuses any other as a whole. */
export const taking =
  <const G extends Group>(
    demand: G,
    answerOf: (body: Demanded<G>, context: RouteContext, request: BackendRequest) => ReturnType<Route>,
  ): Route =>
  (request, context) => {
    const { method, path, body } = request;
    const faults = faultsOf(demand, body, 'body', isGroup(body) ? body : {});
    if (faults.length === 0) return answerOf(body as Demanded<G>, context, request);
    const title = `Dados inválidos: ${faults.slice(0, FAULTS_TOLD).join('; ')}.`;
    // The app keeps some failed uploads to itself, and no network panel shows this backend's answers.
    console.warn(`${method} ${path}: ${title}`);
    return refusal(422, title);
  };
