/*
 * Splits a directory into app users and the other contacts, each group under its title and in the
 * order it came.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DirectoryItem } from '@/domain/vantuToVantu/endpoints';
import './strings';

/** The texts are the titles of the sections. */
export type TitledDirectory = (DirectoryItem | string)[];

/**
 * A group without entries gets no title, so an empty directory stays an empty list.
 */
const section = (title = '', items: DirectoryItem[]) => (items.length ? [title, ...items] : []);

export const addSectionTitlesToDirectory = (directory: DirectoryItem[]): TitledDirectory => [
  ...section(
    templateTs1('userContactsAtVantuSectionTitle'),
    directory.filter((item) => item.is_vantu_user),
  ),
  ...section(
    templateTs1('userPhoneContactsSectionTitle'),
    directory.filter((item) => !item.is_vantu_user),
  ),
];
