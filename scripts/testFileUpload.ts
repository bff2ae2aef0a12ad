import type { putFile as realPutFile } from '@/platform/fileUpload';

/** Tests can read neither a phone's files nor a browser's, but a "data:" address: stands for `@/platform/fileUpload`. */
export const putFile: typeof realPutFile = async (uri, address, mediaType, { onProgress, signal } = {}) => {
  const file = await (await fetch(uri)).blob();
  const headers = { 'Content-Type': mediaType };
  const { status } = await fetch(address, { method: 'PUT', headers, body: file, signal });
  onProgress?.(1);
  return status;
};
