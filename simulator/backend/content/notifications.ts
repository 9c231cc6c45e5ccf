/*
 * Keeps an inbox of notifications for each account and lets the app list them, mark them as read
 * and delete them. All three routes fetch the inbox through `recordsOf`, with a fresh copy of
 * WELCOME as its first content. The changes are made on the object that comes back, so they last
 * only because that is the account's held one.
 */
import { DONE, type Routes, recordsOf, refusal } from '../routes';
import pictures from './pictures.json';

interface CentralNotification {
  id: string;
  title: string;
  content: string;
  /** Addresses. */
  image: string | null;
  link: string | null;
  status: 'new' | 'read';
}

/**
 * Newest first. Listing keeps this order, so a short page holds the newest ones.
 */
const WELCOME: CentralNotification[] = [
  {
    id: '5',
    title: 'Novos mostradores na galeria',
    content: 'A coleção Litoral chegou: cinco mostradores inspirados nas praias do Brasil.',
    image: pictures.newFacesPoster,
    link: null,
    status: 'new',
  },
  {
    id: '4',
    title: 'Que tal correr 5 km?',
    content: 'Os planos de corrida ajustam o ritmo aos seus batimentos. Comece com três treinos por semana.',
    image: pictures.runningPoster,
    link: 'https://www.orvalen.example/planos-de-corrida',
    status: 'new',
  },
  {
    id: '3',
    title: 'Durma melhor',
    content:
      'Veja no histórico de sono quanto tempo você passou em cada fase e compare com a semana anterior.',
    image: null,
    link: null,
    status: 'read',
  },
  {
    id: '2',
    title: 'Cuide da pulseira',
    content: 'Lave a pulseira com água e sabão neutro uma vez por semana e seque bem antes de usar.',
    image: null,
    link: 'https://www.orvalen.example/cuidados',
    status: 'read',
  },
  {
    id: '1',
    title: 'Boas-vindas à Orvalen',
    content: 'Aloha! Conecte seu relógio e comece a acompanhar o seu dia.',
    image: pictures.welcomePoster,
    link: null,
    status: 'read',
  },
];

interface Inbox {
  notifications: CentralNotification[];
}

/**
 * Copies each notification, because marking as read writes into it; with shared objects, one
 * account would change the inbox of all the others.
 */
const newInbox = (): Inbox => ({ notifications: WELCOME.map((notification) => ({ ...notification })) });

export const notificationRoutes: Routes = {
  'GET /users/notifications': ({ query }, { account }) => {
    const { notifications } = recordsOf(account, 'inbox', newInbox());
    // `status` may be repeated in the query, and a notification passes if it matches any of the
    // values; with none given, nothing passes.
    const asked = notifications.filter(({ status }) => query.getAll('status').includes(status));
    // Cuts after the filter: a new inbox asked for status=read and page_size=2 gives the
    // notifications 3 and 2.
    return { status: 200, body: { notifications: asked.slice(0, Number(query.get('page_size'))) } };
  },

  'POST /users/notifications/mark_as_read': (_request, { account }) => {
    for (const notification of recordsOf(account, 'inbox', newInbox()).notifications)
      notification.status = 'read';
    return DONE;
  },

  'DELETE /users/notifications': ({ query }, { account }) => {
    const inbox = recordsOf(account, 'inbox', newInbox());
    const left = inbox.notifications.filter(({ id }) => id !== query.get('notification_id'));
    // An equal length means that no id matched, as when the same notification is deleted twice.
    if (left.length === inbox.notifications.length) return refusal(404, 'Esta notificação não existe mais.');
    inbox.notifications = left;
    return DONE;
  },
};
