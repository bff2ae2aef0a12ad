import { File } from 'expo-file-system';
import { fetchWithin } from './fetchWithin';

/** The headers that tell a server who is asking, under the names by which this platform lets an app send them. */
export const identityHeaders = (cookie: string, userAgent: string): Record<string, string> => ({
  Cookie: cookie,
  'User-Agent': userAgent,
});

const LONGEST_DOWNLOAD = 120_000;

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
  const status = await fetchWithin(LONGEST_DOWNLOAD, url, { headers }, async (response) => {
    if (!response.ok) return response.status;
    const bytes = new Uint8Array(await response.arrayBuffer());
    // Android takes the part that came before a connection was lost for the whole.
    const isPacked = response.headers.has('content-encoding');
    if (!isPacked && bytes.length < Number(response.headers.get('content-length')))
      throw new Error('the file has broken off');
    new File(path).write(bytes);
    return response.status;
  });
  return { respInfo: { status }, data: path };
};
