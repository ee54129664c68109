import type { RouteProp } from '@react-navigation/native';
import { type ComponentProps, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ChoiceInput } from '@/components/choices/ChoiceInput';
import { PlaceSheet } from '@/components/places/PlaceSheet';
import { QuestionPage } from '@/components/QuestionPage';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { inlineTrimming } from '@/core/format/text';
import {
  convertFormAddressToApplicationAddress,
  convertToAddressFormSchema,
  type FormAddress,
} from '@/core/forms/address/addressShapes';
import { formatInlineAddress } from '@/core/forms/address/formatAddress';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CitizenshipCountry, InvestApplicationAnswers } from '@/domain/invest/endpoints';
import { useGetCitizenshipCountriesQuery } from '@/domain/invest/investApplicationApi';
import type { InvestNavigation, InvestRoutes } from '../routes';
import { type Choice, hasWork, MONEY_RANGES, OCCUPATION_CHOICES } from './financeChoices';
import { stepAfter } from './nextPage';
import { useStep } from './useStep';
import './strings';
import '@/domain/invest/sharedConstants';

interface Props {
  navigation: InvestNavigation;
  route: RouteProp<InvestRoutes, 'FinanceScreen'>;
}

const TEST_ID = 'invest-finance-screen';

/** What the customer does, earns and owns. */
export function FinanceScreen({ navigation, route }: Props) {
  const { application, answer, isLoading } = useStep({
    name: 'InvestFinanceScreen',
    onAnswered: (answered) => navigation.navigate(stepAfter('FinanceScreen', answered)),
  });
  const constants = useGetConstantsQuery();
  const countries = useGetCitizenshipCountriesQuery();
  const [changes, setChanges] = useState<InvestApplicationAnswers>({});
  const answers = { ...application, ...changes };
  const set = (change: InvestApplicationAnswers) => setChanges({ ...changes, ...change });
  const {
    employment_status,
    occupation,
    employer_name = '',
    yearly_income,
    networth,
    citizenship_country,
  } = answers;
  const address = route.params?.address ?? toFormAddress(application);

  const isWorking = hasWork(employment_status);
  const work = isWorking && {
    occupation,
    employer_name: employer_name.trim(),
    ...(address && { employer_address: toEmployerAddress(address) }),
  };
  const isWorkKnown = !work || (work.occupation && work.employer_name);
  const isComplete =
    employment_status && yearly_income && networth && citizenship_country && isWorkKnown;
  return (
    <QuestionPage
      title={templateTs1('investFinanceTitle')}
      subtitle={templateTs1('investFinanceSubtitle')}
      backgroundColor="backgroundSecondary"
      footer={
        <Button
          color="productInvest"
          disabled={!isComplete}
          loading={isLoading}
          onPress={() =>
            void answer({
              employment_status,
              yearly_income,
              networth,
              citizenship_country,
              ...work,
            })
          }
          analytics={['InvestFinanceScreenNextButton']}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1('next')}
        </Button>
      }
      testID={TEST_ID}
    >
      <Box gap="s">
        <ChoiceField
          label={templateTs1('investEmploymentStatusLabel')}
          title={templateTs1('investEmploymentStatusHeader')}
          choices={constants.data?.invest?.employment_status ?? []}
          selectedKey={employment_status}
          onChoose={(key) => set({ employment_status: key })}
          analytics={['EmploymentStatusSheet']}
          cellEvent="InvestEmploymentStatusSheet"
          testID="finance-screen-employment-status"
        />
        {isWorking ? (
          <>
            <ChoiceField
              label={templateTs1('investOccupationLabel')}
              title={templateTs1('investOccupationSheetHeader')}
              choices={OCCUPATION_CHOICES}
              selectedKey={occupation}
              onChoose={(key) => set({ occupation: key })}
              analytics={['InvestOccupationSheet']}
              cellID="occupation"
              testID="finance-screen-occupation"
            />
            <TextInput
              label={templateTs1('investEmployerNamePlaceholder')}
              value={inlineTrimming(employer_name)}
              onChangeText={(name) => set({ employer_name: name })}
              onClearPress={() => set({ employer_name: '' })}
              editable={!isLoading}
              autoCorrect={false}
              dangerouslyHideTooltip
              product="Invest"
              testID="finance-screen-employer-name-input"
            />
            <TextInput
              label={templateTs1('investEmployerAddressLabel')}
              value={formatInlineAddress(address)}
              placeholder={templateTs1('investEmployerAddressAdd')}
              rightNode="Chevron"
              onPress={() => navigation.navigate('EmployerAddress', { address })}
              dangerouslyHideTooltip
              product="Invest"
              testID="finance-screen-employer-address"
            />
          </>
        ) : null}
        <ChoiceField
          label={templateTs1('investIncomeLabel')}
          title={templateTs1('investIncomeRangeHeader')}
          text={templateTs1('investIncomeRangeSubHeader')}
          choices={MONEY_RANGES}
          selectedKey={yearly_income}
          onChoose={(key) => set({ yearly_income: key })}
          analytics={['InvestIncomeRangeSheet']}
          testID="finance-screen-income"
        />
        <ChoiceField
          label={templateTs1('investNetworthLabel')}
          title={templateTs1('investNetworthHeader')}
          text={templateTs1('investNetworthSubHeader')}
          choices={MONEY_RANGES}
          selectedKey={networth}
          onChoose={(key) => set({ networth: key })}
          analytics={['InvestNetworthSheet']}
          testID="finance-screen-networth"
        />
        <CountryField
          countries={countries.data?.countries ?? []}
          code={citizenship_country}
          onChoose={(code) => set({ citizenship_country: code })}
        />
      </Box>
      {[constants, countries].some(({ data, isError }) => isError && !data) ? (
        <LoadFailedCard
          title={templateTs1('investRegulatoryFailed')}
          testID={`${TEST_ID}-load-failed`}
        />
      ) : null}
    </QuestionPage>
  );
}

interface ChoiceFieldProps
  extends Omit<ComponentProps<typeof ChoiceInput>, 'options' | 'placeholder'> {
  choices: Choice[];
  /** Names the press on an answer in the reports, where the sheet's name doesn't. */
  cellEvent?: string;
  cellID?: string;
}

const ChoiceField = ({ choices, cellEvent, cellID = 'range', ...input }: ChoiceFieldProps) => (
  <ChoiceInput
    {...input}
    placeholder={templateTs1('investChoicePlaceholder')}
    options={choices.map(({ key, value }) => ({
      key,
      value: key,
      label: value,
      analytics: [cellEvent ?? input.analytics[0], { selectedAnswer: key }],
      testID: `${input.testID}-${cellID}-cell-${key}`,
    }))}
    product="Invest"
  />
);

interface CountryFieldProps {
  countries: CitizenshipCountry[];
  code?: string;
  onChoose: (code: string) => void;
}

function CountryField({ countries, code, onChoose }: CountryFieldProps) {
  const { actionSheetRef, openSheet } = useSheet();
  const label = templateTs1('investCitizenshipLabel');
  return (
    <>
      <TextInput
        label={label}
        value={countries.find((country) => country.code === code)?.name ?? ''}
        placeholder={templateTs1('investChoicePlaceholder')}
        rightNode="ChevronDown"
        onPress={openSheet}
        dangerouslyHideTooltip
        product="Invest"
        testID="finance-screen-country"
      />
      <PlaceSheet
        title={label}
        placeholder={templateTs1('investCitizenshipSearch')}
        places={countries}
        onChoose={(country) => onChoose(country.code)}
        actionSheetRef={actionSheetRef}
        analytics={['InvestCountriesSheet']}
        product="Invest"
        testID="finance-screen-country-sheet"
      />
    </>
  );
}

function toEmployerAddress(address: FormAddress) {
  const { country_code: _, ...lines } = convertFormAddressToApplicationAddress(address);
  return lines;
}

const toFormAddress = ({ employer_address: address }: InvestApplicationAnswers) =>
  address && convertToAddressFormSchema(address);
