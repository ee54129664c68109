import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  clearSelectedPaymentMethodId,
  selectSelectedPaymentMethodId,
} from '@/domain/payLater/payLaterPaySheetSlice';
import {
  getIsFundingSourceRegisteredInVostrel,
  getPayLaterPaymentMethodId,
} from '@/domain/payLater/paymentMethods';
import { PaymentMethodList } from '../methods/PaymentMethodList';
import type { PayLaterRoutes } from '../routes';
import { useAutopayFundingSources, useLoanKey } from './useAutopayFundingSources';
import './strings';

const TEST_ID = 'manage-loan-autopay-payment-method';

interface ManageLoanAutopayPaymentMethodScreenProps {
  route: RouteProp<PayLaterRoutes, 'ManageLoanAutopayPaymentMethod'>;
}

/** The cards and accounts that autopay can use, and the ways to add one. */
export function ManageLoanAutopayPaymentMethodScreen({
  route: { params },
}: ManageLoanAutopayPaymentMethodScreenProps) {
  const navigation = useNavigation<NativeStackNavigationProp<PayLaterRoutes>>();
  const { loanId } = params;
  const methods = useAutopayFundingSources(useLoanKey(loanId));
  const [selectedId, select] = useSelectedId(
    getPayLaterPaymentMethodId(params.fundingSource),
    methods.refetch,
  );
  const selected = methods.list.find((method) => getPayLaterPaymentMethodId(method) === selectedId);
  return (
    <ScrollLayout
      enableRefresh
      onRefresh={methods.refetch}
      product="Loans"
      footer={
        <>
          {selected && !getIsFundingSourceRegisteredInVostrel(selected) ? (
            <Text
              variant="title-xs-regular"
              color="contentTertiary"
              textAlign="center"
              marginBottom="m"
              testID="vostrel-disclaimer-cell-text"
            >
              {templateTs1('manageLoanAutopayVostrelDisclosure')}
            </Text>
          ) : null}
          <Button
            color={getProductButtonColor('Loans')}
            disabled={!selected}
            onPress={() =>
              navigation.popTo('ManageLoanAutopay', { loanId, fundingSource: selected })
            }
            analytics={['ManageLoanAutopayPaymentMethodContinueButton']}
            testID={`${TEST_ID}-continue-button`}
          >
            {templateTs1('continue')}
          </Button>
        </>
      }
      testID={`${TEST_ID}-screen`}
    >
      <PageTitle title={templateTs1('manageLoanAutopayAddPaymentMethodText')} />
      <PaymentMethodList
        methods={methods}
        selected={selected}
        onSelect={(method) => select(getPayLaterPaymentMethodId(method))}
        onAdd={(screen) => navigation.navigate(screen, { loanId })}
      />
    </ScrollLayout>
  );
}

/** Begins with what was chosen before; a method that was just added takes its place. */
function useSelectedId(chosenBefore: string, reload: () => unknown) {
  const dispatch = useAppDispatch();
  const [id, select] = useState(chosenBefore);
  const addedId = useAppSelector(selectSelectedPaymentMethodId);
  const listIt = useEffectEvent(reload);
  useEffect(() => {
    if (!addedId) return;
    select(addedId);
    listIt();
    dispatch(clearSelectedPaymentMethodId());
  }, [addedId, dispatch]);
  return [id, select] as const;
}
