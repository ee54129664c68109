import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { ColorKey } from 'vantu-ui/theme/colors';
import {
  selectIsBankingActiveUser,
  selectIsCreditCardUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PointsNavigation } from '../routes';
import { AutoRedemptionCell } from './AutoRedemptionCell';
import './strings';

interface RedeemProductSelectorSheetProps {
  actionSheetRef: Ref<SheetHandle>;
  closeSheet: () => void;
}

type Choice = {
  name: 'cash' | 'credit-card';
  title: string;
  text: string;
  icon: IconName;
  colors: [well: ColorKey, icon: ColorKey];
};

const CASH: Choice = {
  name: 'cash',
  title: 'redeemProductCashTitle',
  text: 'redeemProductCashText',
  icon: 'GenericMoney',
  colors: ['productCashPrimary', 'productCashExtraDark'],
};
const CREDIT_CARD: Choice = {
  name: 'credit-card',
  title: 'redeemProductCreditCardTitle',
  text: 'redeemProductCreditCardText',
  icon: 'CardCard',
  colors: ['productCreditCardPrimary', 'productCreditCardExtraDark'],
};

/** What points can become: cash in an account, or less to pay on the credit card. */
export function RedeemProductSelectorSheet(props: RedeemProductSelectorSheetProps) {
  const { actionSheetRef, closeSheet } = props;
  const { navigate } = useNavigation<PointsNavigation>();
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const hasCreditCard = useAppSelector(selectIsCreditCardUser);
  const choices = [...(hasChecking ? [CASH] : []), ...(hasCreditCard ? [CREDIT_CARD] : [])];
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      enableDynamicSizing
      hasHeader
      headerText={templateTs1('redeemTo')}
      accessibilityLabel={templateTs1('redeemTo')}
      analytics={['RedeemProductSelectorSheet']}
      testID="redeem-product-selector"
    >
      {choices.map(({ name, title, text, icon, colors: [wellColor, iconColor] }, index) => (
        <SmallCell
          key={name}
          LeftmostColumn={
            <CircleWell color={wellColor}>
              <VANTUIcon name={icon} size="l" color={iconColor} />
            </CircleWell>
          }
          leftColumnPrimaryLabel={templateTs1(title)}
          leftColumnSecondaryLabel={templateTs1(text)}
          marginHorizontal="m"
          borderBottom={hasChecking || index < choices.length - 1}
          onPress={() => {
            closeSheet();
            navigate('RedeemPointsTransferScreen', {
              isModal: true,
              ...(name === 'credit-card' && { redemptionType: name }),
            });
          }}
          analytics={['RedeemProductSelectorSheetOption', { redemptionType: name }]}
          testID={`redeem-product-${name}`}
        />
      ))}
      {hasChecking ? <AutoRedemptionCell /> : null}
    </ActionSheet>
  );
}
