/*
 * Draws the credit builder account and the credit score as two tabs of one scrolling page, with a
 * payment footer when `usePaymentTrouble` returns something. The open tab lives in the route's
 * `focusOnTab` param: the layout takes its initial index from there and writes each change back,
 * and the header title is chosen from the same param. A refresh invalidates the tag for pockets
 * and transactions. The host of the repayment sheet is mounted beside the layout, whether or not
 * there is a footer.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useContext } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useLayoutTabBarPadding } from '@/components/tabBar';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { SegmentedControlScrollLayout } from '@/core/layout/SegmentedControlScrollLayout';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CB_TABS } from '@/domain/creditBuilder/creditBuilderConstants';
import {
  PaymentFooter,
  RepaymentSheetHost,
  usePaymentTrouble,
} from '@/modules/creditBuilder/payment/PaymentFooter';
import type { CreditBuilderRoutes } from '@/modules/creditBuilder/routes';
import { CreditBuilderTab } from '@/modules/creditBuilder/tab/CreditBuilderTab';
import { useSettingsAction } from './SettingsAction';
import './strings';

/**
 * The score tab comes through a dynamic import, so its module isn't loaded along with this one.
 */
const CreditInsightsTab = lazyScreen(
  () => import('@/modules/creditInsights/CreditInsightsTab'),
  'CreditInsightsTab',
);

type Props = NativeStackScreenProps<CreditBuilderRoutes, 'CreditBuilder'>;

/** The credit builder account, and beside it the score that it builds. */
export function CreditBuilderScreen({ navigation, route: { params } }: Props) {
  const dispatch = useAppDispatch();
  const tabBarPadding = useLayoutTabBarPadding();
  // The context is undefined when no bottom tab navigator is above the screen, and then no tab bar
  // has to be cleared.
  const isOverTabBar = useContext(BottomTabBarHeightContext) !== undefined;
  // Used in one place at a time: below the footer when there is one, otherwise as the layout's own
  // bottom padding. Applied in both, it would double the gap.
  const bottomPadding = isOverTabBar ? tabBarPadding : 0;
  const trouble = usePaymentTrouble();
  useScreenFocusTimer('CreditBuilder');
  useSettingsAction();
  return (
    <>
      <SegmentedControlScrollLayout
        options={[templateTs1('creditBuilderTabAccount'), templateTs1('creditBuilderTabScore')]}
        initialIndex={params?.focusOnTab ?? CB_TABS.creditBuilder}
        // Kept there, it is still open after a reload, and every link to the other tab leads to it.
        indexChanged={(focusOnTab) => navigation.setParams({ focusOnTab })}
        analytics={['CreditBuilder']}
        enableRefresh
        onRefresh={useRefetchOrDelay(() =>
          invalidateTags(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]),
        )}
        footer={
          trouble ? (
            <>
              <PaymentFooter {...trouble} />
              <Box height={bottomPadding} />
            </>
          ) : undefined
        }
        screenBottomPadding={trouble ? undefined : bottomPadding}
        testID="credit-builder-screen"
      >
        <CreditBuilderTab />
        <CreditInsightsTab />
      </SegmentedControlScrollLayout>
      <RepaymentSheetHost />
    </>
  );
}
