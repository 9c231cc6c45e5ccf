import { analytics } from '@/platform/services/analytics';

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** What the app tells about its use. */
export const Analytics = {
  selectContent: (content_type: string, id?: string | number) =>
    analytics.logEvent('select_content', { content_type, item_id: String(id) }),
  Login: (provider: string) => analytics.logEvent('login', { method: capitalised(provider) }),
  joinGroup: (group_id: string) => analytics.logEvent('join_group', { group_id }),
  tutorialBegin: () => analytics.logEvent('tutorial_begin'),
};
