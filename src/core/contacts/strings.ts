import { addStrings } from '@/core/strings/stringTable';

addStrings({ contactAvatarAccessibilityLabel: 'profile graphic, ${initials}' });
