/**
 * Restricts a pick to one photo, at half quality.
 */
export const imagePickerOptions = {
  title: 'Select Photo',
  quality: 0.5,
  selectionLimit: 1,
  storageOptions: { path: 'images', mediaType: 'photo' },
} as const;
