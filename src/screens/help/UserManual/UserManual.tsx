/*
 * Asks the backend for the manual's address when the screen mounts, then either shows the PDF in
 * PageScreen or sends the user out of the app and closes itself. Until an address is set,
 * PageScreen has only its header and loader to show.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useCloseScreen } from '@/components';
import { startAll } from '@/core/async';
import { HelpCenter } from '@/core/backend/HelpCenter';
import { redirectApp } from '@/core/redirectApp';
import type { HelpStackParams } from '@/navigation/params';
import { canShowPdf } from '@/platform/pages/WebPage';
import { PageScreen } from '../shared/PageScreen';

/** The watch's manual, a PDF: here, or in the phone's own viewer. */
export function UserManual() {
  const { smartWatchSlug } = useRoute<RouteProp<HelpStackParams, 'UserManual'>>().params;
  const [address, setAddress] = useState<string>();
  const closeScreen = useCloseScreen();

  const open = useEffectEvent(async () => {
    const manual = await HelpCenter.mountManualUrlPath(smartWatchSlug);
    if (canShowPdf()) return setAddress(manual);
    // A failed redirect is swallowed, so that the screen closes in either case; it has no page to
    // show.
    await redirectApp(manual).catch(() => {});
    closeScreen();
  });
  useEffect(() => startAll([open]), []);

  return <PageScreen title="Manual do relógio" address={address} isPdf />;
}
