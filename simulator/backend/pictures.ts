/*
 * Answers the app's requests to store a picture and to list, save and delete watch faces with
 * photos. An upload goes straight to `pictureAddress`, whose result is the body of the answer. The
 * faces live in the account's `photoFaces` record, where slug and slot position together identify
 * one. A list has to be read before a deletion, because it leaves behind the slug that the
 * deletion works with.
 */
import { pictureAddress } from '../files';
import { aNumber, aText, taking } from './demands';
import type { UploadedFile } from './http';
import { bodyOf, DONE, type Routes, recordsOf, refusal } from './routes';

interface Upload {
  file: UploadedFile;
  folder: string;
  uniqueFileName: 'true' | 'false';
}

const upload: Routes[string] = async (request, { now }) => {
  const { file, folder, uniqueFileName } = bodyOf<Upload>(request);
  // A missing file and one of zero bytes get the same refusal.
  if (!file?.bytes?.length) return refusal(422, 'Não foi possível ler a imagem.');
  // The flag comes as text, so a plain truth test would take 'false' for true. With it on, the
  // milliseconds in front keep two pictures of the same name apart.
  const name = uniqueFileName === 'true' ? `${now.getTime()}-${file.name}` : file.name;
  // The name may hold whatever the user calls himself.
  const safeName = `${folder}-${name}`.replace(/[^\w.-]/g, '_');
  return { status: 200, body: await pictureAddress(safeName, file.bytes, file.type) };
};

const PHOTO_FACE = {
  slug: aText,
  slot_position: aNumber,
  time_position: aText,
  time_color: aText,
  user_image_url: aText,
  preview_image_url: aText,
};

/** What tells a face from the others. */
interface PhotoFace {
  slug: string;
  slot_position: number;
}

interface Album {
  faces: PhotoFace[];
  /** The model whose faces the app read last: a deletion names no model, and means this one. */
  openedFor?: string;
}

const albumOf = (account: Parameters<typeof recordsOf>[0]) =>
  recordsOf<Album>(account, 'photoFaces', { faces: [] });

const isSame = (one: PhotoFace, other: PhotoFace) =>
  one.slug === other.slug && one.slot_position === other.slot_position;

export const pictureRoutes: Routes = {
  'POST /awsS3': upload,
  'PUT /awsS3': upload,

  'GET /watch_photo/:slug': (_request, { account, params }) => {
    const album = albumOf(account);
    album.openedFor = params.slug;
    return { status: 200, body: album.faces.filter(({ slug }) => slug === params.slug) };
  },

  'POST /watch_photo': taking(PHOTO_FACE, (face, { account }) => {
    const album = albumOf(account);
    // Saving a face again replaces the old one and moves it to the end of the list.
    album.faces = [...album.faces.filter((other) => !isSame(other, face)), face];
    return DONE;
  }),

  'DELETE /watch_photo/delete': ({ query }, { account }) => {
    const album = albumOf(account);
    const deleted = { slug: album.openedFor ?? '', slot_position: Number(query.get('slotPosition')) };
    const others = album.faces.filter((face) => !isSame(face, deleted));
    // Equal lengths mean that the filter took nothing out, so no face had this slug and slot.
    if (others.length === album.faces.length) return refusal(404, 'Mostrador não encontrado.');
    album.faces = others;
    return DONE;
  },
};
