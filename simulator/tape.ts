import { offerControls } from './controls';

/** Answers as JSON, by their questions. */
type Answers = Record<string, string>;

/** `simulator.tape`, for measuring the app alone: working an answer out takes a simulator longer than the app needs for it. */
interface Tape {
  /** What is on it; nothing while it doesn't run. */
  answers?: Answers;
  /**
   * From now on a question gets the answer that is on the tape; one that isn't there is worked out, and recorded. The
   * watches keep nothing for a restart any more.
   */
  run(answers?: Answers): void;
}

declare global {
  interface Simulator {
    tape: Tape;
  }
}

export const tape: Tape = {
  run(answers = {}) {
    tape.answers = answers;
  },
};

offerControls({ tape });

/** The question's answer on the tape, or the one that is worked out now. */
export function taped<Answer>(question: string, workOut: () => Answer): Answer {
  const { answers } = tape;
  if (!answers) return workOut();
  answers[question] ??= JSON.stringify(workOut() ?? null);
  return JSON.parse(answers[question]);
}

/** `taped` for an answer that takes its time. */
export async function tapedLater<Answer>(question: string, workOut: () => Promise<Answer>): Promise<Answer> {
  const recorded = tape.answers?.[question];
  if (recorded) return JSON.parse(recorded);
  const answer = await workOut();
  return taped(question, () => answer);
}
