import { type RouteProp, StackActions, useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTempCardExpirationDate } from '@/domain/banking/useTempCardExpirationDate';
import type { ConfirmPermanentCardRoutes } from './routes';
import './strings';

interface Props {
  route: RouteProp<ConfirmPermanentCardRoutes, 'TempCardExpirationStatus'>;
}

/** Tells that the temporary card runs out, or has, and leads to the one that stays. */
export function TempCardExpirationStatusScreen({ route }: Props) {
  const { expired } = route.params;
  const navigation = useNavigation();
  const { expirationDate, isLoading } = useTempCardExpirationDate({ skip: expired });
  useLoader({ isLoading, variant: 'opaque' });
  return (
    <Confirmation
      icon="AccountSupport"
      product="Cash"
      title={
        expired
          ? templateTs1('temporaryCardExpirationStatusScreenExpiredHeader')
          : templateTs1('temporaryCardExpirationStatusScreenExpiringSoonHeader')
      }
      subtitle={
        expirationDate
          ? templateTs1('temporaryCardExpirationStatusScreenExpiringSoonSubheader', {
              expirationDate: toDateFormatInLocalTimezone(
                expirationDate,
                'ln_month_ln_day_sn_year',
              ),
            })
          : templateTs1('temporaryCardExpirationStatusScreenExpiredSubheader')
      }
      footer={
        <Button
          color="productCash"
          analytics={['TempCardExpirationStatusConfirmButton']}
          onPress={() => navigation.dispatch(StackActions.replace('ConfirmPermanentCardAddress'))}
          testID="temp-card-expiration-status-confirm-button"
        >
          {templateTs1('temporaryCardExpirationStatusScreenConfirmButton')}
        </Button>
      }
      testID="temp-card-expiration-status-screen"
    />
  );
}
