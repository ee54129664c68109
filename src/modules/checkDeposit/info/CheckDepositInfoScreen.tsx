/*
 * Shows one card of cells for either of two subjects, picked by the infoId in the route's params.
 * Both sources return items of the same shape, so the list is drawn without knowing which subject
 * it has.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { CheckDepositRoutes } from '../routes';
import { getLimitsData, photoTipsData } from './infoItems';

type Props = StaticScreenProps<CheckDepositRoutes['CheckDepositInfo']>;

/** How much can be deposited, or how a check is best photographed. */
export function CheckDepositInfoScreen({ route: { params } }: Props) {
  // The comparison narrows the params, so limitsData can be read only in the second branch. If it
  // is absent, the list is empty and the card has no cells.
  const items = params.infoId === 'photo-tips' ? photoTipsData() : getLimitsData(params.limitsData);
  return (
    <ScrollLayout testID="check-deposit-info">
      <Card>
        {items.map(({ label, secondaryLabel, icon }, index) => (
          <SmallCell
            key={label}
            LeftmostColumn={<VANTUIcon name={icon} size="sxl" product="Cash" />}
            leftColumnPrimaryLabel={label}
            leftColumnSecondaryLabel={secondaryLabel}
            multilinePrimaryLabel
            multilineSecondaryLabel
            chevron={false}
            borderBottom={index < items.length - 1}
            testID={`check-deposit-info-${index}`}
          />
        ))}
      </Card>
    </ScrollLayout>
  );
}
