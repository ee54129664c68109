import type { DisputeFieldType } from '@/domain/customerService/endpoints';
import type { FieldProps } from './FieldProps';
import { MultiSelect } from './MultiSelect';
import { PocketSelect } from './PocketSelect';
import { SingleSelect } from './SingleSelect';
import { TransactionSelect } from './TransactionSelect';

/** The field through which a question is answered. */
export function SelectionComponent({
  fieldType,
  ...field
}: FieldProps & { fieldType: DisputeFieldType }) {
  switch (fieldType) {
    case 'radio-button':
      return <SingleSelect {...field} />;
    case 'multi-select':
      return <MultiSelect {...field} />;
    case 'pocket-select':
      return <PocketSelect {...field} />;
    case 'transaction-select':
      return <TransactionSelect {...field} />;
    default:
      return null;
  }
}
