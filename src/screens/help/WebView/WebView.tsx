/*
 * Hands the address from the route's parameters to the shared page screen, with the logo in place
 * of a title.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { PostAuthRoutesParams } from '@/navigation/params';
import { PageScreen } from '../shared/PageScreen';

/** Any web page, inside the app. */
export function WebView() {
  const { uri } = useRoute<RouteProp<PostAuthRoutesParams, 'WebView'>>().params;
  return <PageScreen showLogoAsTitle address={uri} />;
}
