import type { ComponentProps } from 'react';
import { BrevanoGpsErrorModal } from 'ui-kit';
import { openAppSettings } from '@/platform/permissions/openAppSettings';

type GpsErrorModalProps = Omit<ComponentProps<typeof BrevanoGpsErrorModal>, 'openPermissionsSettings'>;

/** Asks for the location in the background, without which a route has gaps. */
export const GpsErrorModal = (props: GpsErrorModalProps) => (
  <BrevanoGpsErrorModal {...props} openPermissionsSettings={openAppSettings} />
);
