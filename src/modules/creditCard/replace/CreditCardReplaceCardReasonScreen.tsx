/*
 * Shows the possible reasons for a replacement as cells to press and passes the chosen one on to
 * the confirmation page. The card's id comes in with the route params and travels on unchanged
 * beside the reason, so nothing is ordered or closed at this step. The cells are drawn from one
 * constant table that supplies text key, icon, analytics value and test id.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardSettingsRoutes } from '../settings/routes';
import './strings';

/**
 * `as const` keeps the reasons literal, so they fit the route's CreditCardReplaceReason; widened
 * to string, the navigate call would not compile. Array order is screen order, and the last cell
 * has no bottom border: of three entries, indexes 0 and 1 get one.
 */
const REASONS = [
  {
    reason: 'damaged',
    label: 'creditCardReplacePhysicalCardDamaged',
    icon: 'CardDamagedCard',
  },
  { reason: 'lost', label: 'creditCardReplacePhysicalCardLost', icon: 'GenericSearch' },
  { reason: 'stolen', label: 'creditCardReplacePhysicalCardStolen', icon: 'CardLostStolen' },
] as const;

type Props = NativeStackScreenProps<CreditCardSettingsRoutes, 'CreditCardReplaceCardReason'>;

/** Asks why the customer needs a new credit card. */
export const CreditCardReplaceCardReasonScreen = ({ navigation, route }: Props) => (
  <ScrollLayout testID="credit-card-replace-reason">
    <PageTitle
      title={templateTs1('creditCardReplacePhysicalCardTitle')}
      subtitle={templateTs1('creditCardReplacePhysicalCardSubtitle')}
    />
    <Card>
      {REASONS.map(({ reason, label, icon }, index) => (
        <SmallCell
          key={reason}
          leftColumnPrimaryLabel={templateTs1(label)}
          LeftmostColumn={<VANTUIcon name={icon} size="sxl" color="productCreditCardPrimary" />}
          borderBottom={index < REASONS.length - 1}
          onPress={() =>
            navigation.navigate('CreditCardReplaceCardConfirmation', {
              reason,
              cardId: route.params.cardId,
            })
          }
          analytics={['CreditCardReplaceReason', { reason }]}
          testID={`credit-card-replace-${reason}`}
        />
      ))}
    </Card>
  </ScrollLayout>
);
