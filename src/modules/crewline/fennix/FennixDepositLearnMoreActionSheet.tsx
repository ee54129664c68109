import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { RowList } from 'vantu-ui/molecules/Row';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toShortCurrency } from '@/domain/crewline/advanceTexts';
import type { FennixAdvanceEligibility } from '@/domain/crewline/endpoints';
import { describeShare, getSubtitleText } from './fennixTexts';
import './strings';

interface Props {
  actionSheetRef: Ref<SheetHandle>;
  eligibility?: FennixAdvanceEligibility;
}

/** How the available amount comes about. */
export function FennixDepositLearnMoreActionSheet({ actionSheetRef, eligibility }: Props) {
  if (!eligibility) return null;
  const { netPaySoFar, maxAdvanceablePercent, advanceMinimum, advanceMaximum } = eligibility;
  const isTooLittle = advanceMaximum < advanceMinimum;
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      analytics={['FennixDepositLearnMoreActionSheet']}
      snapPoints={['65%']}
      headerText={templateTs1('fennixDepositLabelAboutHeader')}
      testID="fennix-about"
    >
      <ActionSheetScrollLayout testID="fennix-about-layout">
        <Box gap="s" paddingBottom="xl">
          <Text variant="body-s-regular" color="contentSecondary">
            {getSubtitleText(eligibility)}
          </Text>
          <RowList
            variant="secondary"
            data={[
              {
                label: templateTs1('fennixDepositLabelNetPaySoFar'),
                value: toCurrencyFormat(netPaySoFar),
              },
              {
                label: templateTs1('fennixDepositLabelAllowedAmount', {
                  percent: describeShare(eligibility),
                }),
                value: toCurrencyFormat(netPaySoFar * maxAdvanceablePercent),
              },
              {
                label: templateTs1('fennixDepositLabelDepositedAmount'),
                value: toCurrencyFormat(-eligibility.advancedAmountDeposited),
              },
            ]}
          />
          <Divider />
          <RowList
            data={[
              {
                label: templateTs1('fennixDepositLabelAvailableAmount'),
                RightNode: amountText(toCurrencyFormat(advanceMaximum), isTooLittle),
              },
              ...getFennixRemainingRows(eligibility),
            ]}
          />
          {isTooLittle ? (
            <Text variant="body-s-regular" color="accentE">
              {templateTs1('fennixDepositLabelInvalidAdvanceAmount', {
                amount: toShortCurrency(advanceMinimum),
              })}
            </Text>
          ) : null}
          <Text variant="body-s-regular" color="contentTertiary">
            {eligibility.advanceInfoDisclosure.join('\n\n')}
          </Text>
        </Box>
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}

function getFennixRemainingRows(eligibility: FennixAdvanceEligibility) {
  const { advancesRemaining: used, totalAdvancesAllowed: total } = eligibility;
  if (eligibility.unlimitedAdvances) return [];
  const value = templateTs1('fennixDepositLabelRemainingUsesValue', { used, total });
  return [
    {
      label: templateTs1('fennixDepositLabelRemainingUses'),
      RightNode: amountText(value, used === 0),
    },
  ];
}

/** Red where it keeps the customer from an advance. */
const amountText = (value: string, isObstacle: boolean) => (
  <Text variant="title-s-medium" color={isObstacle ? 'accentE' : 'contentPrimary'}>
    {value}
  </Text>
);
