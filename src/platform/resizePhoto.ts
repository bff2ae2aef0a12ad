import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/** Writes the photo anew as a JPEG file of the given size. Gives the address of that file. */
export const resizePhoto = async (
  uri: string,
  size: { width: number; height: number },
  quality: number,
): Promise<string> => {
  const photo = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
  return (await photo.saveAsync({ format: SaveFormat.JPEG, compress: quality })).uri;
};
