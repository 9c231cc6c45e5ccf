/** A file as it arrives in a form. */
export interface UploadedFile {
  name: string;
  type: string;
  bytes: Uint8Array;
}

export interface BackendRequest {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** Below "/api/v4", with its leading slash and without its query. */
  path: string;
  query: URLSearchParams;
  /** Names in lower case. */
  headers: Record<string, string>;
  /** The parsed JSON, or the fields of a form by name. */
  body?: unknown;
}

export interface BackendAnswer {
  status: number;
  body?: unknown;
  headers?: Record<string, string>;
}
