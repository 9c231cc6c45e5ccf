import { containerStore } from '@/core/store';

export function __useCameraData() {
  return { data: {}, actions: {} };
}

export const [CameraStoreProvider, useCameraContext] = containerStore(__useCameraData);
