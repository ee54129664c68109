import type { AdvanceOffer, FennixDataReply, Paystub } from '@/domain/crewline/endpoints';
import { authorizationFor, buildAdvance } from './buildAdvance';

const offer: AdvanceOffer = {
  token: 'token',
  payment: {
    methodOptions: [
      {
        paymentMethod: 'VANTU_TRANSFER',
        paymentDevices: [{ id: 'checking' }],
        fee: 0,
        arrivalDate: '2027-01-01',
      },
      { paymentMethod: 'ACH', paymentDevices: [], fee: 0, arrivalDate: '2027-01-02' },
    ],
  },
  repayment: {
    paymentDevice: { id: 'employer' },
    installmentOptions: [{ events: [{ date: '2027-01-08' }] }],
  },
};

const replyWith = (currentPaystub?: Paystub): FennixDataReply => ({
  data: { customer: { currentPaystub } },
});
const replyOffering = (change: Partial<AdvanceOffer>) =>
  replyWith({ id: 'paystub', advancingPosition: { offer: { ...offer, ...change } } });

test('an advance takes up the offer, and what the customer has read', () => {
  const advance = { amount: 5050, paymentMethod: 'VANTU_TRANSFER' } as const;
  expect(buildAdvance(replyOffering({}), advance).input).toMatchObject({
    offerToken: 'token',
    amount: 5050,
    paymentDeviceID: 'checking',
    paystubID: 'paystub',
    repaymentDeviceID: 'employer',
    authorization: { text: expect.stringMatching(/\$50\.50.*Jan 8/s) },
    featureVariant: 'TAMLO',
  });
});

test.each([
  ['no reply', undefined, 'VANTU_TRANSFER', 'Paystub is missing'],
  ['a paystub without an offer', replyWith({ id: 'paystub' }), 'VANTU_TRANSFER', 'Paystub is'],
  ['a method that isn’t offered', replyOffering({}), 'RTP', 'Payment method option is missing'],
  ['a method without a device', replyOffering({}), 'ACH', 'Payment method option is missing'],
  ['an offer without a token', replyOffering({ token: '' }), 'VANTU_TRANSFER', 'Missing required'],
] as const)('%s makes no request', (_, reply, paymentMethod, message) => {
  expect(() => buildAdvance(reply, { amount: 5000, paymentMethod })).toThrow(message);
});

test('an advance whose day isn’t told comes out of the next pay', () => {
  const { paymentDevice } = offer.repayment;
  expect(authorizationFor({ ...offer, repayment: { paymentDevice } }, 5000).text).toMatch(
    /\$50\.00.*your next payday/s,
  );
});

test('pay that is kept on two days is named by both', () => {
  const events = [{ date: '2027-01-08' }, { date: '2027-01-22' }];
  const inParts = {
    ...offer,
    repayment: { ...offer.repayment, installmentOptions: [{ events }] },
  };
  expect(authorizationFor(inParts, 5000).text).toMatch(/\$25\.00.*Jan 8.*\$25\.00.*Jan 22/s);
});
