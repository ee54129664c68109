import { createAction } from '@reduxjs/toolkit';
import type { VantuTag } from '@/core/api/constants/generalConstants';
import type { HaldenTag } from '@/core/api/constants/haldenConstants';

type TagType = VantuTag | HaldenTag;

/** What requests show, by the tags of their endpoints. */
export type Tags = readonly (TagType | { type: TagType; id: string })[];

/** Each request cache reads what bears one of the tags again, whichever family it belongs to. */
export const readAnew = createAction<Tags>('readAnew');

/** Those that a request cache knows. */
export const ownTags = (tagTypes: readonly string[], tags: Tags): Tags =>
  tags.filter((tag) => tagTypes.includes(typeof tag === 'string' ? tag : tag.type));
