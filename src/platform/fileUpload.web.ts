/** In a browser the upload lasts as long as the page. */
export const putFile = async (uri: string, address: string, mediaType: string): Promise<number> => {
  const file = await (await fetch(uri)).blob();
  const headers = { 'Content-Type': mediaType };
  const { status } = await fetch(address, { method: 'PUT', headers, body: file, credentials: 'omit' });
  return status;
};
