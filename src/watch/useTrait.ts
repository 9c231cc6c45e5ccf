import { hasTrait, type Trait } from '@/core/capabilities';
import { usePairingContext } from './pairing';

/** Whether the paired watch has it. */
export const useTrait = (trait: Trait) =>
  usePairingContext(({ data }) => hasTrait(data.lastPairedDeviceModel, trait));
