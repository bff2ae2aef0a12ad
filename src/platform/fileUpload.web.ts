import type { PutOptions } from './fileUpload';

/** In a browser the upload lasts as long as the page. */
export const putFile = async (
  uri: string,
  address: string,
  mediaType: string,
  { onProgress, signal }: PutOptions = {},
): Promise<number> => {
  const file = await (await fetch(uri)).blob();
  // `fetch` does not tell how much it has sent.
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('PUT', address);
    request.setRequestHeader('Content-Type', mediaType);
    request.upload.onprogress = ({ loaded, total }) => onProgress?.(total > 0 ? loaded / total : 0);
    request.onload = () => resolve(request.status);
    request.onerror = () => reject(new Error('the upload was cut off'));
    request.onabort = request.onerror;
    signal?.addEventListener('abort', () => request.abort());
    request.send(file);
  });
};
