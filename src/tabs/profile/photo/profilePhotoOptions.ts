/** The system cuts the photo to a square before it hands it over. */
export const DEFAULT_PROFILE_PHOTO_OPTIONS = {
  mediaTypes: ['images' as const],
  allowsEditing: true,
  aspect: [1, 1] as [number, number],
  quality: 1,
  base64: false,
  exif: false,
  allowsMultipleSelection: false,
};
