import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LegalDocument } from './renderLegalDocumentsItem';

/** A row for each page, by the key of its name. */
export const toPageRows = (pages: Record<string, string>): LegalDocument[] =>
  Object.entries(pages).map(([key, url]) => ({
    key,
    displayName: templateTs1(key) ?? key,
    onPress: () => openUrlInBrowser(url),
  }));
