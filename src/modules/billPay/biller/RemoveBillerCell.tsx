import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { ConfirmDialog } from '@/core/dialogs/ConfirmDialog';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBillPayCommandRemoveBillerMutation } from '@/domain/billPay/billPayApi';
import type { Biller } from '@/domain/billPay/endpoints';
import type { BillPayRoutes } from '../routes';
import '../strings';

/** Takes a biller off the list, once the customer has confirmed it. */
export function RemoveBillerCell({ biller }: { biller: Biller }) {
  const question = useModal();
  const { remove, isRemoving } = useRemoveBiller(biller, question.close);
  return (
    <Card marginTop="m">
      <SmallCell
        LeftmostColumn={<VANTUIcon name="GenericCloseCircle" size="sxl" />}
        leftColumnPrimaryLabel={templateTs1('billPayRemoveLabel')}
        accessibilityRole="button"
        chevron={false}
        onPress={question.open}
        analytics={['BillPayRemoveBiller']}
        testID="bill-pay-remove"
      />
      <ConfirmDialog
        visible={question.isVisible}
        product="Cash"
        title={templateTs1('billPayRemoveTitle', { name: biller.name })}
        body={templateTs1(
          biller.scheduled_payments?.length ? 'billPayRemoveScheduledText' : 'billPayRemoveText',
        )}
        confirmButtonText={templateTs1('billPayRemoveButton')}
        confirmButtonLoading={isRemoving}
        onConfirmPress={remove}
        onCancelPress={question.close}
        cancelButtonText={templateTs1('cancel')}
        cancelButtonDisabled={isRemoving}
        testID="bill-pay-remove-dialog"
      />
    </Card>
  );
}

function useRemoveBiller({ biller_id, name }: Biller, closeQuestion: () => void) {
  const navigation = useNavigation<NativeStackNavigationProp<BillPayRoutes>>();
  const toast = useToast();
  const alone = useOneAtATime();
  const [send, { isLoading }] = useBillPayCommandRemoveBillerMutation();
  const remove = () =>
    alone(async () => {
      const { error } = await send({ biller_id });
      closeQuestion();
      if (error) return;
      navigation.navigate('BillPay', undefined, { pop: true });
      toast.show({ header: templateTs1('billPayRemovedText', { name }), product: 'Cash' });
    });
  return { remove, isRemoving: isLoading };
}
