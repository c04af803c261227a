import { File } from 'expo-file-system';

export interface FileRequest {
  /** Of a local file. */
  path: string;
  url: string;
  method: 'POST' | 'PUT';
  /** All that are sent: none of the app's own are added. */
  headers: Record<string, string>;
  /** In bytes. */
  onProgress?: (sent: number, expected: number) => void;
  signal?: AbortSignal;
}

/** Sends a local file as the whole body of a request. Fails only when no answer comes. */
export type SendFile = (request: FileRequest) => Promise<{ status: number; body: string }>;

export const sendFile: SendFile = ({ path, url, method, headers, onProgress, signal }) =>
  new File(path).upload(url, {
    httpMethod: method,
    headers,
    signal,
    onProgress: ({ bytesSent, totalBytes }) => onProgress?.(bytesSent, totalBytes),
  });
