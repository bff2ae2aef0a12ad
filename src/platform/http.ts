import { File } from 'expo-file-system';

/** The headers that tell a server who is asking, under the names by which this platform lets an app send them. */
export const identityHeaders = (cookie: string, userAgent: string): Record<string, string> => ({
  Cookie: cookie,
  'User-Agent': userAgent,
});

export interface Download {
  respInfo: { status: number };
  /** Where the file is found now. */
  data: string;
}

/** Stores what an address gives in a file. */
export const downloadFile = async (
  url: string,
  headers: Record<string, string>,
  path: string,
): Promise<Download> => {
  const response = await fetch(url, { headers, credentials: 'omit' });
  if (response.ok) new File(path).write(new Uint8Array(await response.arrayBuffer()));
  return { respInfo: { status: response.status }, data: path };
};
