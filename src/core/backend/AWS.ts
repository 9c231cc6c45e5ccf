import { appendFile, type FilePart } from '@/platform/files/filePart';
import { buildSettings } from '../buildSettings';
import { body, titleText } from './answers';
import { apiV4, MULTIPART, TEXT } from './client';

export type UploadFolder = 'profiles' | 'custom_watch_faces' | 'custom_watch_faces_preview';

export const AWS = {
  /** Answers the address of the stored file. With the address of an older one, takes its place. */
  async sendOrUpdateFileToS3(
    file: FilePart,
    folder: UploadFolder,
    oldObjectURL?: string,
    uniqueFileName = true,
  ) {
    const form = new FormData();
    await appendFile(form, 'file', file);
    form.append('bucket', buildSettings.AWS_BUCKET ?? '');
    form.append('folder', folder);
    form.append('uniqueFileName', String(uniqueFileName));
    if (oldObjectURL) form.append('oldObjectURL', oldObjectURL);
    const send = oldObjectURL ? apiV4.put<string> : apiV4.post<string>;
    const address = await send('/awsS3', form, { ...MULTIPART, ...TEXT }).then(body, titleText);
    // The page of another network would be a text as well.
    if (!/^\w+:/.test(address)) throw undefined;
    return address;
  },
};
