import { File } from 'expo-file-system';

export interface PutOptions {
  /** Hears how much has been sent, from 0 to 1. */
  onProgress?: (share: number) => void;
  signal?: AbortSignal;
}

/** Puts a file at an address, also while the app is in the background. Gives the status of the reply. */
export const putFile = async (
  uri: string,
  address: string,
  mediaType: string,
  { onProgress, signal }: PutOptions = {},
): Promise<number> => {
  const { status } = await new File(uri).upload(address, {
    httpMethod: 'PUT',
    headers: { 'Content-Type': mediaType },
    onProgress: ({ bytesSent, totalBytes }) => onProgress?.(totalBytes > 0 ? bytesSent / totalBytes : 0),
    signal,
  });
  return status;
};
