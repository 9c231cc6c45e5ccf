import { File } from 'expo-file-system';

/** A file at the path that a native module has written it to. */
export const writtenFile = (path: string) => new File(`file://${path}`);
