import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cameraPermissionAndroidHeader: 'Allow Tamlo to use the camera',
  cameraPermissionAndroidSubHeader: 'It reads codes and cards, so you don’t have to type them.',
  tamloCameraDeniedHeader: 'The camera is off for Tamlo',
});
