import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export const BANKING_TABS = [
  { id: 'checking', label: templateTs1('checking') },
  { id: 'savings', label: templateTs1('savings') },
] as const;
