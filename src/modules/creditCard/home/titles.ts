import { addStrings } from '@/core/strings/stringTable';

/** What the header says before the screen's own texts are there. */
addStrings({ creditCardHomeManageCard: 'Manage your card' });
