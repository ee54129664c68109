/*
 * Checks what each placing function leaves beside an experiment card on a given day, and that the
 * card comes first while the rest keep their order.
 */
import { addDays } from 'date-fns';
import type { DiscoverCarouselCard } from '@/domain/discover/DiscoverCarouselCard';
import {
  populateDDAValuePropCard,
  populateDirectDepositValuePropCard,
} from './placeExperimentCard';

/** Of 30 days. */
const cardOn = (id: string, day?: number) =>
  ({
    id,
    highlightedUntil: day === undefined ? undefined : addDays(Date.now(), 30 - day),
  }) as DiscoverCarouselCard;

const others = ['bill-pay', 'plus-start', 'credit-builder', 'savings'].map((id) => cardOn(id));

// Day 5 is the last day alone and day 6 the first with company. A card without an end date counts
// as past that time, and the plain plus-start card isn't alone even on day 0.
test.each([
  [populateDirectDepositValuePropCard, 'value-prop-overdraft', 5, []],
  [populateDirectDepositValuePropCard, 'value-prop-overdraft', 6, ['bill-pay', 'savings']],
  [populateDirectDepositValuePropCard, 'credit-builder', undefined, ['bill-pay', 'savings']],
  [populateDirectDepositValuePropCard, 'plus-start', 0, ['bill-pay', 'credit-builder', 'savings']],
  [populateDDAValuePropCard, 'tamlo-gas-rewards', 5, []],
  [
    populateDDAValuePropCard,
    'tamlo-gas-rewards',
    6,
    ['bill-pay', 'plus-start', 'credit-builder', 'savings'],
  ],
])('%p puts “%s” on day %s before %j', (populate, id, day, rest) => {
  expect(populate(cardOn(id, day), others).map((card) => card.id)).toEqual([id, ...rest]);
});
