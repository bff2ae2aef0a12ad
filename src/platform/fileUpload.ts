import { File } from 'expo-file-system';

/** Puts a file at an address, also while the app is in the background. Gives the status of the reply. */
export const putFile = async (uri: string, address: string, mediaType: string): Promise<number> => {
  const headers = { 'Content-Type': mediaType };
  const { status } = await new File(uri).upload(address, { httpMethod: 'PUT', headers });
  return status;
};
