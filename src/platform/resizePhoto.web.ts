/** The browser reads, scales and writes the photo by itself, which hardly holds up the page. */
export const resizePhoto = async (
  uri: string,
  { width, height }: { width: number; height: number },
  quality: number,
): Promise<string> => {
  const picked = await (await fetch(uri)).blob();
  const photo = await createImageBitmap(picked, {
    resizeWidth: width,
    resizeHeight: height,
    resizeQuality: 'high',
  });

  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  const painter = canvas.getContext('2d');
  if (!painter) throw new Error('the browser has no room for the photo');
  // A JPEG has no transparency: what is see-through would turn black.
  painter.fillStyle = 'white';
  painter.fillRect(0, 0, width, height);
  painter.drawImage(photo, 0, 0);
  photo.close();

  const file = await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/jpeg', quality));
  if (!file) throw new Error('the photo cannot be written');
  return URL.createObjectURL(file);
};
