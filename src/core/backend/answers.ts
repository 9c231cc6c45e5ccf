import { type AxiosResponse, isAxiosError } from 'axios';
import { readAs, type Shape } from '@/bridge/shape';

/** What callers see of an answer. The request behind it, with the user's token, stays out of their logs. */
export interface Answer<Body = unknown> {
  status: number;
  data: Body;
  headers: AxiosResponse['headers'];
}

export const whole = <Body>({ status, data, headers }: AxiosResponse<Body>): Answer<Body> => ({
  status,
  data,
  headers,
});

export const body = <Body>({ data }: AxiosResponse<Body>) => data;

/** For a record that is always there: an empty body, or a text, would read as another one. */
export function record<Body extends object>({ data }: AxiosResponse<Body>) {
  if (!data || typeof data !== 'object') throw new Error('Resposta vazia');
  return data;
}

/** The body as what it should be; fails where it can't be that. */
export const bodyAs =
  <const S extends Shape>(shape: S) =>
  ({ data }: AxiosResponse<unknown>) =>
    readAs(shape, data);

export const nothing = () => {};

const answerOf = (error: unknown) =>
  isAxiosError<{ title?: string } | undefined>(error) ? error.response : undefined;

/** The message for the user that the backend gives with a failure. */
export const titleOf = (error: unknown) => answerOf(error)?.data?.title;

/** Whether the backend says that there is no such thing. A network that doesn't find it answers 404 too, with no title. */
export const isMissing = (error: unknown) => answerOf(error)?.status === 404 && titleOf(error) !== undefined;

// The forms in which a group's operations fail.

export function titleText(error: unknown): never {
  throw titleOf(error);
}

export function titleError(error: unknown): never {
  throw new Error(titleOf(error));
}

export function failedAnswer(error: unknown): never {
  const answer = answerOf(error);
  throw answer && whole(answer);
}

/** For callers that only log it. */
export function uploadError(error: unknown): never {
  throw new Error(titleOf(error) ?? String(error));
}

/** Resolves a 404 with what stands for "there is none"; every other failure goes on. */
export const orWhenMissing =
  <Value>(value: Value) =>
  (error: unknown): Value => {
    if (answerOf(error)?.status === 404) return value;
    throw error;
  };
