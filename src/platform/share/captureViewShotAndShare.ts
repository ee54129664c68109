import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { ShareOptions } from './ShareOptions';
import { IMAGE_FORM, shareImage } from './shareImage';

/** Of a view with `collapsable` off, which Android would otherwise leave out. */
export type ViewShotRef = RefObject<ComponentRef<typeof View> | null>;

/** Takes a picture of a view and offers it in the device's share sheet. */
export async function captureViewShotAndShare(
  view: ViewShotRef,
  shareOptions: ShareOptions,
  { fileName, format = 'png' }: { fileName: string; format?: 'png' | 'jpg' },
): Promise<void> {
  if (!view.current)
    throw new Error('Failed to capture view shot. ref or ref.capture not defined.');
  const uri = await captureRef(view, { format, result: IMAGE_FORM });
  const mimeType = format === 'jpg' ? 'image/jpeg' : 'image/png';
  await shareImage({ uri, name: `${fileName}.${format}`, mimeType }, shareOptions);
}
