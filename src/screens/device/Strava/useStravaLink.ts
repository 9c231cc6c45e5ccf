import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRequest } from '@/components';
import { StravaMsgs } from '@/components/messages';
import { startAll } from '@/core/async';
import { StravaService } from '@/core/StravaService';
import type { PostAuthRoutesParams } from '@/navigation/params';

/** How long the user is told what became of the link, in milliseconds. */
const TOLD_TIME = 2500;

const LINK_TAKEN = {};

/** Whether the user's account is linked with Strava, and what he can do about it. */
export function useStravaLink() {
  const navigation = useNavigation<NavigationProp<PostAuthRoutesParams, 'Strava'>>();
  const { params } = useRoute<RouteProp<PostAuthRoutesParams, 'Strava'>>();
  const [isConnected, setConnected] = useState(false);
  const [isBusy, setBusy] = useState(true);
  const [popup, setPopup] = useState({ visible: false, success: false, message: '' });

  const tellFailure = () => setPopup({ visible: true, success: false, message: StravaMsgs.error });

  const page = useRequest<void>((_, left) => StravaService.authentication(left).catch(tellFailure));

  useEffect(() => {
    if (!popup.visible) return;
    const timer = setTimeout(() => setPopup({ ...popup, visible: false }), TOLD_TIME);
    return () => clearTimeout(timer);
  }, [popup]);

  /** The screen is opened by the user, or by the link that brings him back from Strava's page. */
  const takeLink = useEffectEvent(async () => {
    const { access_token, refresh_token, expires_at, error } = params ?? {};
    // Only once: a reload would link again what the user has ended since.
    if (params) navigation.replaceParams(LINK_TAKEN);
    setBusy(true);
    // A success comes with an error too, named "none".
    if (access_token && refresh_token && expires_at)
      await StravaService.saveUserStravaTokens(refresh_token, access_token, expires_at).then(
        () => setConnected(true),
        tellFailure,
      );
    else if (error) tellFailure();
    else
      await StravaService.getUserStravaTokens().then(
        () => setConnected(true),
        () => setConnected(false),
      );
    setBusy(false);
  });

  useEffect(() => {
    if (params !== LINK_TAKEN) startAll([takeLink]);
  }, [params]);

  return {
    isConnected,
    isBusy: isBusy || page.isBusy,
    popup,
    /** Leads to Strava's page. */
    connect: page.send,
    async disconnect() {
      setBusy(true);
      try {
        await StravaService.deauthorization();
        setConnected(false);
        setPopup({ visible: true, success: true, message: StravaMsgs.disconnectSuccessMessage });
      } catch {
        tellFailure();
      }
      setBusy(false);
    },
  };
}
