/*
 * Puts the app's pause, play and stop pictures on the kit's exercise buttons and passes everything
 * else through.
 */
import type { ComponentProps } from 'react';
import { BrevanoActivityActionButtons } from 'ui-kit';
import { assets } from '@/assetsV2';

type KitProps = ComponentProps<typeof BrevanoActivityActionButtons>;

/**
 * The kit's voice switch becomes optional here, and counts as off when left out.
 */
type ActivityActionButtonsProps = Omit<KitProps, 'enableVoice'> & { enableVoice?: boolean };

/** What a live exercise is controlled with, under the app's own pictures. */
export const ActivityActionButtons = ({ enableVoice = false, ...props }: ActivityActionButtonsProps) => (
  <BrevanoActivityActionButtons
    pauseIcon={assets.control.pause}
    resumeIcon={assets.control.play}
    stopIcon={assets.control.stop}
    enableVoice={enableVoice}
    {...props}
  />
);
