/*
 * Shows one card that starts the checking offer when pressed, and nothing to customers whose
 * banking is active.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { EyebrowCell } from 'vantu-ui/molecules/cells/EyebrowCell';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';
import '@/tabs/home/cards/discoverMore/strings';

/**
 * Also the prefix for the parts' ids, so the icon's becomes
 * discover-more-banking-from-tamlo-cell-icon.
 */
const TEST_ID = 'discover-more-banking-from-tamlo';

/** Offers the checking account to customers who only have the wallet. */
export function DiscoverMoreBankingCell() {
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  // Called before the early return although it's needed only after it, since hasChecking can
  // change between renders and the order of hooks must not.
  const offerChecking = useCrossSellEntryPoint();
  // Active banking is the one thing checked here; whether the customer has the wallet is left to
  // the place that shows the cell.
  if (hasChecking) return null;
  return (
    <Card marginBottom="m">
      <EyebrowCell
        leftColumnPrimaryLabel={templateTs1('discoverMoreBanking')}
        leftColumnSecondaryLabel={templateTs1('discoverMoreBankingSubheader')}
        multilineSecondaryLabel
        LeftmostColumn={
          <CircleWell color="productCashPrimary" testID={`${TEST_ID}-circle-well`}>
            <VANTUIcon
              name="GenericFee"
              size="sxl"
              color="productCashDark"
              testID={`${TEST_ID}-cell-icon`}
            />
          </CircleWell>
        }
        chevron
        onPress={() => void offerChecking({ trigger: 'DISCOVER_MORE_BANKING' })}
        analytics={['DiscoverMoreBankingFromTamlo']}
        testID={TEST_ID}
      />
    </Card>
  );
}
