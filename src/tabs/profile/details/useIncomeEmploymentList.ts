/*
 * Builds the rows for annual income and employer address and returns them with two product flags,
 * from which the caller decides whether to show the section. Both rows are in the list at all
 * times and carry their own isHidden.
 */
import { selectIsCreditCardUser, selectIsInvestUser } from '@/core/enrollments/enrollmentSelectors';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useEmployerAddress } from '../employer/useEmployerAddress';
import type { ProfileNavigation } from '../useProfileNavigation';
import type { ProfileDetail } from './DetailsCard';
import '../employer/strings';
import './strings';

/** What the brokerage and the card issuer must know of how the customer earns money. */
export function useIncomeEmploymentList(navigation: Pick<ProfileNavigation, 'navigate'>) {
  const isInvestUser = useAppSelector(selectIsInvestUser);
  const isCreditCardUser = useAppSelector(selectIsCreditCardUser);
  const { data: profile } = useGetProfileUserQuery();
  // The address is requested under the same condition that shows its row.
  const { address, isLoading } = useEmployerAddress({ skip: !isInvestUser });
  // Undefined while the profile loads as well as when it holds no income, and both hide the row.
  // An income of 0 is not undefined, so it still shows.
  const income = profile?.annual_income_dollars;
  // The employer row carries the 'Add' text as a fallback, which gives way to the address once
  // there is one.
  const items: ProfileDetail[] = [
    {
      key: 'annual-income',
      leftColumnPrimaryLabel: templateTs1('profileDetailsAnnualIncomeHeader'),
      leftColumnSecondaryLabel: safeToCurrencyFormat({ value: income, includeCents: false }),
      isHidden: income === undefined,
    },
    {
      key: 'employer-address',
      leftColumnPrimaryLabel: templateTs1('profileDetailsEmployerAddressScreenHeader'),
      leftColumnSecondaryLabel: templateTs1('profileDetailsMissingValue'),
      address,
      isLoading,
      isHidden: !isInvestUser,
      isEditable: true,
      onPress: () => navigation.navigate('EditEmployerAddressSelection'),
      analytics: ['ProfileDetailsEmployerAddress'],
    },
  ];
  return { items, isInvestUser, isCreditCardUser };
}
