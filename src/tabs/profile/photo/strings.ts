import { addStrings } from '@/core/strings/stringTable';

addStrings({
  editProfileSheetTitle: 'Edit profile',
  editProfilePhoto: 'Profile photo',
  editProfilePhotoSubheader: 'Only you see it, on this device',
  editProfileUsername: 'Username',
  editProfileDetails: 'Personal details',
  editProfilePhotoChoose: 'Choose a photo',
  editProfilePhotoTake: 'Take a photo',
  editProfilePhotoRemove: 'Remove photo',
  profilePhotoUpdated: 'Your photo is updated',
  profilePhotoRemoved: 'Your photo was removed',
});
