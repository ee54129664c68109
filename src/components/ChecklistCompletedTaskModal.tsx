import type { ProductName } from 'vantu-ui/theme/productNames';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { clearChecklistCompletedTask } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFirstActivationChecklist } from '@/domain/activationChecklist/bankingChecklistApi';
import '@/domain/activationChecklist/strings';

type Props = { testID: string; visible: boolean; product: ProductName };

/** Celebrates a task of the checklist on the screen where the customer finished it. */
export function ChecklistCompletedTaskModal({ testID, visible, product }: Props) {
  const dispatch = useAppDispatch();
  const checklist = useAppSelector(selectFirstActivationChecklist);
  const completed = checklist?.completed_tasks ?? 0;
  const total = checklist?.total_tasks ?? 0;
  const isAll = completed >= total;
  return (
    <SpeedBumpModal
      isVisible={visible}
      icon="GenericCheckCircle"
      product={product}
      header={templateTs1(
        isAll ? 'activationChecklistCompletedAllHeader' : 'activationChecklistCompletedTaskHeader',
      )}
      subheader={
        isAll
          ? templateTs1('activationChecklistCompletedAllBody')
          : templateTs1('activationChecklistCompletedTaskBody', { completed, total })
      }
      primaryButton={templateTs1('done')}
      onPrimaryPress={() => dispatch(clearChecklistCompletedTask())}
      testID={testID}
    />
  );
}
