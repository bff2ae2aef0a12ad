import type { Download } from './http';

/** A page may not set Cookie and User-Agent itself; the shop's front door reads these names in their place. */
export const identityHeaders = (cookie: string, userAgent: string): Record<string, string> => ({
  'x-app-cookie': cookie,
  'x-app-user-agent': userAgent,
});

/** A page cannot write to a path; the file lives in the browser's memory. */
export const downloadFile = async (url: string, headers: Record<string, string>): Promise<Download> => {
  const response = await fetch(url, { headers, credentials: 'omit' });
  return { respInfo: { status: response.status }, data: URL.createObjectURL(await response.blob()) };
};
