import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import {
  BANKING_CARDS_CACHE_TAG,
  USER_CHECKLIST_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { readChanged } from '@/core/api/readChanged';
import { baseLogger } from '@/core/logger/baseLogger';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { selectProfileUserLegalFullNameDisplay } from '@/core/profile/profileSelectors';
import { getSession } from '@/core/session/getSession';
import { standInUrl } from '@/core/settings/environment';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useAuthUserPhoneNumber } from '@/domain/authUser/authUserQueries';
import { selectCard } from '@/domain/banking/debitCardSelectors';
import { useHomeAddress } from '@/domain/profile/useUserAddress';
import { AddToWalletView } from '@/platform/deviceWallet/AddToWalletView';
import type { CardRoutes } from '../routes';
import './strings';

const logger = baseLogger.extend('AddToWallet');

interface Props {
  route: RouteProp<CardRoutes, 'AddToWallet'>;
}

/** Behind the wallet's own screens, which take the card; then the customer is home again. */
export function AddToWallet({ route }: Props) {
  const token = useAccessToken();
  const card = useAppSelector(selectCard(route.params.cardId));
  const name = useAppSelector(selectProfileUserLegalFullNameDisplay);
  const { phoneNumber, isLoading } = useAuthUserPhoneNumber();
  const { addressLine1, addressLine2, country, ...place } = useHomeAddress();
  const finish = useFinish();
  // The wallet gets the details once, as they are then.
  if (!token || !card || isLoading) return null;
  return (
    <AddToWalletView
      testEnv={false}
      cardDetails={{
        cardId: card.card_id,
        name: name ?? '',
        lastFour: card.last_four,
        description: '',
      }}
      token={token}
      address={{
        ...place,
        address1: addressLine1,
        address2: addressLine2 ?? '',
        country: country ?? '',
      }}
      phoneNumber={phoneNumber ?? ''}
      onComplete={finish}
      standInAddress={standInUrl(STAND_IN_PATHS.DEVICE_WALLET)}
    />
  );
}

function useAccessToken() {
  const [token, setToken] = useState<string>();
  useEffect(() => {
    let isWanted = true;
    void getSession().then((session) => isWanted && setToken(session?.token.accessToken));
    return () => {
      isWanted = false;
    };
  }, []);
  return token;
}

function useFinish() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { show } = useToast();
  return ({ error }: { error?: string }) => {
    landOn(navigation, HOME_LANDING);
    if (error) {
      const message = `AddToWalletView error: ${JSON.stringify(error)}`;
      if (error === 'Cancelled') logger.info(message);
      else logger.error(message);
      return;
    }
    void readChanged(dispatch, [BANKING_CARDS_CACHE_TAG, USER_CHECKLIST_CACHE_TAG]);
    show({
      header: templateTs1('cardDetailsAddToWalletSuccessToast'),
      product: 'Cash',
      delay: ONE_SEC_IN_MS,
    });
  };
}
