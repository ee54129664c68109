/*
 * Shows an action sheet that names the least number of points to redeem and the rates at which
 * points are earned and turned into dollars, with the numbers taken from the constants in
 * pointsValue. The owner controls it through the ref. Whether handleLinkPress is given decides the
 * closing text: a sentence with a link in it, or a plain notice that an account is needed.
 */
import type { Ref } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import {
  DEFAULT_ACTION_SHEET_HEIGHT,
  MIN_ACTION_SHEET_HEIGHT,
} from '@/components/keypad/amountSheets';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  POINTS_CONVERSION,
  POINTS_MIN_REDEMPTION_AMOUNT,
  REQUIRED_DOLLAR_SPENT,
} from '@/domain/points/pointsValue';
import '../redeem/strings';

interface RedeemPointsCrossSellSheetProps {
  /**
   * Handed straight on to ActionSheet, so the handle ends up with the owner.
   */
  actionSheetRef: Ref<SheetHandle>;
  /** Absent for customers who can't open an account. */
  handleLinkPress?: () => void;
  /**
   * Goes to the sheet and the link as it is, and to the scroll layout with "-layout" added.
   */
  testID: string;
}

/** Tells who has no account to redeem points to what it takes. */
export function RedeemPointsCrossSellSheet(props: RedeemPointsCrossSellSheetProps) {
  const { actionSheetRef, handleLinkPress, testID } = props;
  // The sheet takes a share of this height but never less than the minimum. With a share of 0.5
  // and a minimum of 400, say, a window of 700 would give 400 and not 350.
  const { height } = useThemedWindowDimensions();
  // The subtitle speaks of earning a single point, so REQUIRED_DOLLAR_SPENT has to be the spending
  // that earns exactly one. The sentence with the link is joined from separate strings, with the
  // space before and the dot after kept out of the part that can be pressed.
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      hasHeader
      headerText={templateTs1('redeemPoints')}
      accessibilityLabel={templateTs1('redeemPoints')}
      height={Math.max(height * DEFAULT_ACTION_SHEET_HEIGHT, MIN_ACTION_SHEET_HEIGHT)}
      analytics={['RedeemPointsSelectorSheet']}
      testID={testID}
    >
      <ActionSheetScrollLayout testID={`${testID}-layout`}>
        <CopyHeader
          title={templateTs1('redeemPointsCrossSellHeader', {
            minPointRedemption: POINTS_MIN_REDEMPTION_AMOUNT,
          })}
          subtitle={templateTs1('redeemPointsCrossSellSubtitle', {
            earnPointValue: 1,
            minSpendValue: REQUIRED_DOLLAR_SPENT,
            pointConversion: POINTS_CONVERSION.points,
            dollarConversion: POINTS_CONVERSION.dollar,
          })}
          testID="offer-title"
        />
        <Text variant="body-s-regular" color="contentSecondary" paddingHorizontal="s">
          {handleLinkPress ? (
            <>
              {templateTs1('redeemPointsCrossSellPreLink')}
              {templateTs1('space')}
              <InlineLink
                product="Points"
                underline={false}
                onPress={handleLinkPress}
                analytics={['RedeemPointsCrossSellLink']}
                testID={testID}
              >
                {templateTs1('redeemPointsCrossSellLink')}
              </InlineLink>
              {templateTs1('dot')}
            </>
          ) : (
            templateTs1('redeemPointsAccountNeeded')
          )}
        </Text>
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}
