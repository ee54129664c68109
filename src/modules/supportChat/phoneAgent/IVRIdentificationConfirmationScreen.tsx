import { StackActions, type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import {
  ButtonsContainer,
  PrimaryButton,
  SecondaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { useVerifyIVRCommMutation } from '@/core/comms/commsCommandsApi';
import { useGetIVRCommStatusQuery } from '@/core/comms/commsSubscriptionsApi';
import type { VerifyCommBody, VerifyCommReply } from '@/core/comms/endpoints';
import { useInterstitialReducedHeight } from '@/core/layout/useInterstitialReducedHeight';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CustomerSupportRoutes } from '../routes';
import './strings';

const logger = baseLogger.extend('IVRComm');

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
  const headerHeight = useInterstitialReducedHeight();
  const question = {
    comm_type_unhashed: params.commTypeUnhashed,
    idempotency_key: params.idempotencyKey,
    user_id: useAppSelector(selectUserId) ?? '',
  };
  const { currentData, isFetching } = useGetIVRCommStatusQuery(question, {
    refetchOnMountOrArgChange: true,
  });
  const [verify, { isLoading, originalArgs }] = useVerifyIVRCommMutation();
  const settled = isFetching || isLoading ? undefined : SETTLED[currentData?.status ?? ''];
  useLoader({ isLoading: isFetching });

  // There is no way back to a question that has its answer.
  useEffect(() => {
    if (settled) dispatch(StackActions.replace(settled));
  }, [dispatch, settled]);

  const answer = async (response: VerifyCommBody['response']) => {
    try {
      const { status } = await verify({ ...question, response }).unwrap();
      const result = response === 'DENY' ? 'IVRIdentificationNotVerified' : ANSWERED[status];
      if (result) dispatch(StackActions.replace(result));
    } catch (error) {
      logger.error('Error while verifying IVR communication', { error });
    }
  };
  const buttonOf = (response: VerifyCommBody['response']) => ({
    onPress: () => void answer(response),
    loading: isLoading && originalArgs?.response === response,
    disabled: isLoading,
    testID: TEST_ID,
  });

  if (isFetching || settled) return null;
  return (
    <ModularInterstitial
      product="Brand"
      withTopEdge
      headerHeight={headerHeight}
      Icon={<LargeIcon name="AccountSupport" testID={`${TEST_ID}-icon`} />}
      Header={
        <Headline
          size="large"
          title={templateTs1('customerSupportIVRVerificationConfirmationTitle')}
          testID={TEST_ID}
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton {...buttonOf('APPROVE')} analytics={['IVRIdentificationConfirmationYes']}>
            {templateTs1('yes')}
          </PrimaryButton>
          <SecondaryButton {...buttonOf('DENY')} analytics={['IVRIdentificationConfirmationNo']}>
            {templateTs1('no')}
          </SecondaryButton>
        </ButtonsContainer>
      }
    />
  );
}
