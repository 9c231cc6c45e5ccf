/*
 * Shows a note on awake time when its icon is tapped and hides it after a while or at a press on
 * the note.
 */
import { useEffect, useState } from 'react';
import { general } from '@/assetsV2/general';
import { ClickableIcon, MainTooltip } from '@/components';

/** Milliseconds that the note can be read after the last tap. */
const READING_TIME = 5000;

export function AwakeTimeInfoButton() {
  // Holds a time and not a flag, so that another tap changes the state and restarts the wait. Taps
  // at 0 s and 3 s hide the note at 8 s; without the cleanup below, the first timer would hide it
  // at 5 s.
  const [tappedAt, setTappedAt] = useState<number>();
  useEffect(() => {
    if (tappedAt === undefined) return;
    const timer = setTimeout(() => setTappedAt(undefined), READING_TIME);
    return () => clearTimeout(timer);
  }, [tappedAt]);

  return (
    <MainTooltip
      isVisible={tappedAt !== undefined}
      popoverContent="O tempo acordado não é somado no tempo total de sono."
      alignment="bottom"
      backgroundColor="surface3"
      onPress={() => setTappedAt(undefined)}
    >
      <ClickableIcon
        aria-label="Saiba mais sobre o tempo acordado"
        ImageSvg={general.InfoVector}
        onPress={() => setTappedAt(Date.now())}
      />
    </MainTooltip>
  );
}
