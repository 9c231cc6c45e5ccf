import { type ComponentProps, useEffect, useRef } from 'react';
import { BrevanoAnimatedInfoShow } from 'ui-kit';

type ProgressLinesProps = Pick<ComponentProps<typeof BrevanoAnimatedInfoShow>, 'textItem'> & {
  line?: string;
};

/** What an operation is at, under what it was at before. */
export function ProgressLines({ line, textItem }: ProgressLinesProps) {
  const lines = useRef<{ addLine: (line: string) => void }>(null);

  useEffect(() => {
    if (line) lines.current?.addLine(line);
  }, [line]);

  return <BrevanoAnimatedInfoShow ref={lines} textItem={textItem} />;
}
