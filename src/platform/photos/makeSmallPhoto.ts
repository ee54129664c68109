import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/** Cuts the middle of a photo to a square of the given side, as an address that holds the picture itself. */
export async function makeSmallPhoto(uri: string, side: number): Promise<string> {
  const { width, height } = await ImageManipulator.manipulate(uri).renderAsync();
  const size = Math.min(width, height);
  const square = {
    originX: Math.floor((width - size) / 2),
    originY: Math.floor((height - size) / 2),
    width: size,
    height: size,
  };
  const image = await ImageManipulator.manipulate(uri)
    .crop(square)
    .resize({ width: side, height: side })
    .renderAsync();
  const { base64 } = await image.saveAsync({
    base64: true,
    compress: 0.8,
    format: SaveFormat.JPEG,
  });
  if (!base64) throw new Error('The photo came back empty');
  return base64.startsWith('data:') ? base64 : `data:image/jpeg;base64,${base64}`;
}
