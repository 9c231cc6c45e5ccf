import { figure, optional, required, type Shaped, text } from '@/bridge/shape';
import { appendFile, type FilePart } from '@/platform/files/filePart';
import { buildSettings } from '../buildSettings';
import { address } from './address';
import { type Answer, body, bodyAs, failedAnswer, nothing, titleError, titleText, whole } from './answers';
import { apiAddress, apiV4, MULTIPART, SLOW, TEXT } from './client';

const faqTopic = { idTopic: text, topic: required(text), theme: text, tags: [text], content: text } as const;
export type FaqTopic = Shaped<typeof faqTopic>;

const faqTheme = {
  theme: required(text),
  /** The address of the theme's icon, if it has one. */
  darkIcon: optional(text),
  orderTheme: figure,
  topics: [faqTopic],
} as const;
export type FaqTheme = Shaped<typeof faqTheme>;

const tutorial = { name: required(text), link: required(text) } as const;

const simulatedManual = process.env.EXPO_PUBLIC_TRIAL
  ? async (slug: string) => (await import('simulator/backend/content/manual')).manualAddress(slug)
  : undefined;

/** Any other answer than this one means that a message hasn't gone out. */
export const isMessageSent = ({ status }: Answer) => status === 204;

export const HelpCenter = {
  getFaq: (slug: string) =>
    apiV4
      .get(address('/faqs', { smart_watch_slug: slug }))
      .then(bodyAs([faqTheme]))
      .catch(titleError),

  getTutorialsBySlug: (slug: string) =>
    apiV4
      .get(address('/tutorials', { smart_watch_slug: slug }))
      .then(bodyAs([tutorial]))
      .catch(failedAnswer),

  getContacts: () =>
    apiV4
      .get('/contacts')
      .then(bodyAs({ phone_number: text }))
      .catch(failedAnswer),

  /** The address of the watch's manual, a PDF. */
  mountManualUrlPath: async (slug: string) =>
    buildSettings.BASE_URL || !simulatedManual
      ? address(`${apiAddress}/manual`, { smart_watch_slug: slug })
      : simulatedManual(slug),

  contactSupport: (subject: string, text: string, metadata: string, reply_to = '') =>
    apiV4.post('/support', { subject, body: text, reply_to, metadata }, SLOW).then(whole, titleText),

  async contactSupportWithLog(
    subject: string,
    text: string,
    metadata: string,
    reply_to: string | undefined,
    zipFile: FilePart,
  ) {
    const form = new FormData();
    form.append('subject', subject);
    form.append('body', text);
    form.append('metadata', metadata);
    form.append('reply_to', reply_to ?? '');
    await appendFile(form, 'zipFile', zipFile);
    return apiV4.post('/supportWithLog', form, MULTIPART).then(whole, titleText);
  },

  contactSupportEvaluation: (subject: string, text: string, metadata: string, reply_to = '') =>
    apiV4.post('/evaluation', { subject, body: text, reply_to, metadata }, SLOW).then(whole, titleText),

  getPrivacyPolicy: () => apiV4.get<string>('/privacy_policy', TEXT).then(body, failedAnswer),

  createFaqFeedback: (
    topic_id: string,
    is_useful: boolean,
    problem?: string | null,
    comment?: string | null,
  ) =>
    apiV4
      .post('/feedback/faq', {
        topic_id,
        is_useful,
        problem: problem ?? undefined,
        comment: comment ?? undefined,
      })
      .then(nothing, titleError),
};
