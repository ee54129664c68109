/*
 * Shows a yes-or-no question about a support call and sends the customer on to the screen that
 * fits the outcome. The status is fetched first: a question that is already settled is replaced
 * through `SETTLED` without being shown. Otherwise a button runs `answer`, which sends the
 * response and picks the next screen from the reply. Both ways replace this screen.
 */
import { StackActions, type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { useVerifyIVRCommMutation } from '@/core/comms/commsCommandsApi';
import { useGetIVRCommStatusQuery } from '@/core/comms/commsSubscriptionsApi';
import type { VerifyCommBody, VerifyCommReply } from '@/core/comms/endpoints';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CustomerSupportRoutes } from '../routes';
import './strings';

const logger = baseLogger.extend('IVRComm');

/**
 * Leaves out the question itself, so the tables can only lead to result screens. Those take no
 * params, which is why `replace` gets just a name.
 */
type Result = Exclude<keyof CustomerSupportRoutes, 'IVRIdentificationConfirmation'>;

/** Where a question leads that can't be answered any more. */
const SETTLED: Record<string, Result | undefined> = {
  VERIFIED: 'IVRIdentificationAlreadyResponded',
  DENIED: 'IVRIdentificationAlreadyResponded',
  EXPIRED: 'IVRIdentificationTimeout',
};

const ANSWERED: Record<VerifyCommReply['status'], Result> = {
  APPROVED: 'IVRIdentificationVerified',
  DENIED: 'IVRIdentificationNotVerified',
  EXPIRED: 'IVRIdentificationTimeout',
};

const TEST_ID = 'ivr-identification-confirmation-screen';

/** Asks whether the customer is who calls support, so that nobody else gets at the account by phone. */
export function IVRIdentificationConfirmationScreen({
  route: { params },
}: StaticScreenProps<CustomerSupportRoutes['IVRIdentificationConfirmation']>) {
  const { dispatch } = useNavigation();
  const question = {
    comm_type_unhashed: params.commTypeUnhashed,
    idempotency_key: params.idempotencyKey,
    user_id: useAppSelector(selectUserId) ?? '',
  };
  // Asks anew on each mount, since a cached status may be from before the question was answered or
  // expired.
  const { currentData, isFetching } = useGetIVRCommStatusQuery(question, {
    refetchOnMountOrArgChange: true,
  });
  const [verify, { isLoading, originalArgs }] = useVerifyIVRCommMutation();
  // Held back while an answer is under way, so that a status changed by that very answer doesn't
  // lead to the 'already responded' screen. A status missing from `SETTLED` leaves the question
  // open.
  const settled = isFetching || isLoading ? undefined : SETTLED[currentData?.status ?? ''];
  useLoader({ isLoading: isFetching });

  // There is no way back to a question that has its answer.
  useEffect(() => {
    if (settled) dispatch(StackActions.replace(settled));
  }, [dispatch, settled]);

  const answer = async (response: VerifyCommBody['response']) => {
    try {
      const { status } = await verify({ ...question, response }).unwrap();
      // A 'DENY' that went through ends at the same screen whatever status comes back, even
      // 'EXPIRED'. An 'APPROVE' goes by the reply.
      const result = response === 'DENY' ? 'IVRIdentificationNotVerified' : ANSWERED[status];
      if (result) dispatch(StackActions.replace(result));
    } catch (error) {
      // `unwrap` throws when the request fails. The customer then stays on the question and can
      // press again.
      logger.error('Error while verifying IVR communication', { error });
    }
  };
  // Both buttons are disabled during a request, so a second answer can't overtake the first; only
  // the pressed one shows that it is loading.
  const buttonOf = (response: VerifyCommBody['response']) => ({
    onPress: () => void answer(response),
    loading: isLoading && originalArgs?.response === response,
    disabled: isLoading,
    testID: `${TEST_ID}-${response.toLowerCase()}`,
  });

  // The effect replaces the screen only after a render, so a settled question would otherwise
  // flash up first.
  if (isFetching || settled) return null;
  return (
    <Confirmation
      icon="AccountSupport"
      title={templateTs1('customerSupportIVRVerificationConfirmationTitle')}
      footer={
        <Box gap="m">
          <Button {...buttonOf('APPROVE')} analytics={['IVRIdentificationConfirmationYes']}>
            {templateTs1('yes')}
          </Button>
          <Button
            {...buttonOf('DENY')}
            variant="secondary"
            analytics={['IVRIdentificationConfirmationNo']}
          >
            {templateTs1('no')}
          </Button>
        </Box>
      }
      testID={TEST_ID}
    />
  );
}
