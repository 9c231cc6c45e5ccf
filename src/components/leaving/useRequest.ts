import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useLatestState } from '@/core/store';

type Outcomes<Answer> = {
  /** What the screen does with the answer: all leading on belongs here. */
  onAnswer?: (answer: Answer) => void;
  /** A failure with a status that isn't among them opens the generic dialog. */
  refusals?: { [status: number]: () => void };
};

type Call<Input, Answer> = { input: Input; answer: Promise<Answer>; leaving: AbortController };

/** What a screen shows of its request. */
export type RequestState = { isBusy: boolean; hasFailed: boolean; dismissFailure: () => void };

/** Whether an operation fails with the answer or with the whole request, it tells the status alike. */
const statusOf = (failure: unknown) =>
  failure instanceof Object && 'status' in failure ? Number(failure.status) : 0;

/**
 * What a screen asks of the backend, one thing at a time: what is pressed meanwhile does nothing.
 *
 * `request` never touches the screen. It holds what mustn't be left half done, and runs to its end wherever the user
 * goes, unless it hands `left` to the client. Its outcome is dropped once he has left, even if he is back by then.
 * When he sends the same input again he gets the answer that he missed: a code is good only once.
 */
export function useRequest<Answer, Input = void>(
  request: (input: Input, left: AbortSignal) => Promise<Answer>,
  { onAnswer, refusals = {} }: Outcomes<Answer> = {},
) {
  const navigation = useNavigation();
  const [awaited, setAwaited, getAwaited] = useLatestState<Call<Input, Answer> | null>(null);
  const [hasFailed, setFailed] = useState(false);
  const untold = useRef<Call<Input, Answer>>(null);

  useFocusEffect(
    useCallback(
      () => () => {
        getAwaited()?.leaving.abort();
        setAwaited(null);
        setFailed(false);
      },
      [getAwaited, setAwaited],
    ),
  );

  function begin(input: Input) {
    const leaving = new AbortController();
    const call = { input, answer: request(input, leaving.signal), leaving };
    call.answer.catch(() => {
      if (untold.current === call) untold.current = null;
    });
    return call;
  }

  function send(input: Input) {
    if (getAwaited() || !navigation.isFocused()) return;
    const missed = input !== undefined && untold.current?.input === input ? untold.current : null;
    const call = missed ?? begin(input);
    untold.current = call;
    setAwaited(call);

    function end(tell: () => void) {
      // The navigation knows of the leaving a moment before the screen does.
      if (getAwaited() !== call || !navigation.isFocused()) return;
      untold.current = null;
      setAwaited(null);
      tell();
    }
    call.answer.then(
      (answer) => end(() => onAnswer?.(answer)),
      (failure) => end(refusals[statusOf(failure)] ?? (() => setFailed(true))),
    );
  }

  return { send, isBusy: awaited !== null, hasFailed, dismissFailure: () => setFailed(false) };
}
