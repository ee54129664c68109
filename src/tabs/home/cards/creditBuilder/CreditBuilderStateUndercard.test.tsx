import { screen, userEvent } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { CreditBuilderState } from '@/domain/creditBuilder/creditBuilderStatus';
import { CreditBuilderStateUndercard } from './CreditBuilderStateUndercard';
import type { UndercardRecord } from './undercardLines';

const { AutopayOff, AutopayOn, AutopayAtRisk, Overdue, Completed } = CreditBuilderState;

const render = (record: Partial<UndercardRecord>) =>
  renderInKit(
    <CreditBuilderStateUndercard isPaymentDue header="Header" testID="line" {...record} />,
  );

test.each<[string, Partial<UndercardRecord>, string | RegExp, string]>([
  ['autopay off, due', { state: AutopayOff, paymentAmount: 25.5 }, '$25.50', 'line-autopay-off'],
  [
    'autopay off, not due',
    { state: AutopayOff, isPaymentDue: false },
    'Header',
    'line-in-progress',
  ],
  [
    'with an icon',
    { state: AutopayOn, isPaymentDue: false, iconName: 'GoalsTarget' },
    'Header',
    'line',
  ],
  [
    'autopay on, due',
    { state: AutopayOn, paymentAmount: 25.5, nextPaymentDate: '2026-03-20' },
    '$25.50 on Mar 20',
    'line-autopay-off',
  ],
  ['overdue', { state: Overdue, isPaymentDue: false, paymentAmount: 25 }, '$25.00', 'line-overdue'],
  [
    'at risk, due later',
    { state: AutopayAtRisk, isPaymentDue: false, autoPayAmount: 40, duePaymentOffsetDays: 3 },
    /\$40 payment due in 3 days$/,
    'line',
  ],
  [
    'at risk, due today',
    { state: AutopayAtRisk, autoPayAmount: 40.5 },
    /\$40\.50 payment today$/,
    'line',
  ],
  ['completed', { state: Completed }, /all your payments/, 'line'],
])('%s', async (_, record, text, testID) => {
  await render(record);
  screen.getByText(text);
  screen.getByTestId(testID);
});

test('an amount of nothing is not announced, nor is anything without a state', async () => {
  await render({ state: AutopayOn, paymentAmount: 0, nextPaymentDate: '2026-03-20' });
  expect(screen.queryByTestId('credit-builder-undercard-left-col-subheader')).toBeNull();
  await render({});
  expect(screen.queryByTestId('line')).toBeNull();
});

test('a late payment can be made at once', async () => {
  const buttonCallback = jest.fn();
  await render({ state: Overdue, paymentAmount: 25, buttonCallback });
  await userEvent.press(screen.getByRole('button', { name: 'Pay now, Credit Builder' }));
  expect(buttonCallback).toHaveBeenCalledTimes(1);
});
