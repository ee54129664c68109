import { screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import { InvestOrderResolutionScreen } from './InvestOrderResolutionScreen';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/core/loader/useLoader', () => ({ useLoader: () => undefined }));
jest.mock('@/domain/marketData/usePricePolling', () => ({ usePricePolling: () => undefined }));
jest.mock('@/core/enrollments/enrollmentIdSelectors', () => ({
  ...jest.requireActual('@/core/enrollments/enrollmentIdSelectors'),
  selectInvestEnrollmentId: () => 'mine',
}));
const mockAsked = { side: 'BUY', symbol: 'GRV', amount: 25, amountType: 'NOTIONAL' };
jest.mock('../InvestOrderManager', () => ({
  useInvestOrderManager: () => ({ pendingOrder: mockAsked }),
}));

const all = { side: 'SELL', amountType: 'ALL' };

test.each([
  ['FILLED', 'You bought Grovane for $25.00', {}],
  ['PENDING', 'Your order is on its way', {}],
  ['FILLED', 'You sold all of your Grovane', all],
])(
  'of an order whose status is all that is told, "%s", the page says “%s”',
  async (...[status, title, asked]) => {
    Object.assign(mockAsked, asked);
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
      const { url } = input as Request;
      if (url.includes('/orders/')) return Response.json({ status });
      return Response.json(url.includes('/instrument-search/') ? { name: 'Grovane' } : {});
    });
    const route = {
      key: '',
      name: 'InvestOrderResolution',
      params: { orderId: 'order', recurringOrderId: '' },
    };
    await renderInKit(
      <Provider store={createStore()}>
        <InvestOrderResolutionScreen navigation={{} as never} route={route as never} />
      </Provider>,
    );
    expect(await screen.findByText(title)).toBeVisible();
  },
);
