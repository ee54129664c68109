import { selectHasBackEndFailed } from '@/core/api/repeatFailedReads';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** What to do about something that couldn't be fetched. */
export const useLoadFailedText = (): string =>
  templateTs1(useAppSelector(selectHasBackEndFailed) ? 'loadFailedByUsText' : 'loadFailedText');
