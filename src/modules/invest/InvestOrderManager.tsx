import { type ReactNode, useContext } from 'react';
import { createOrderContext, useOrderInTheMaking } from '@/components/assetTransfer/orderManager';
import { NO_INVEST_ORDER } from '@/domain/invest/pendingOrder';

const OrderContext = createOrderContext(NO_INVEST_ORDER);

export const InvestOrderManagerProvider = ({ children }: { children: ReactNode }) => (
  <OrderContext value={useOrderInTheMaking(NO_INVEST_ORDER)}>{children}</OrderContext>
);

export const useInvestOrderManager = () => useContext(OrderContext);
