import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { TextInputController } from '@/core/forms/inputs/TextInputController';
import { notEmoji, required, text } from '@/core/forms/schemas/checks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestNavigation } from '../routes';
import { stepAfter } from './nextPage';
import { useStep } from './useStep';
import './strings';

const TEST_ID = 'invest-company-and-ticker-screen';

/** The blank message marks the field without words. */
const field = () => v.pipe(text, v.trim(), required(' '), notEmoji());
export const companyAndTickerSchema = v.object({ companyName: field(), tickerSymbol: field() });

/** The listed company in which the customer has a say. */
export function CompanyAndTickerScreen({ navigation }: { navigation: InvestNavigation }) {
  const { application, answer, isLoading } = useStep({
    name: 'InvestCompanyAndTickerScreen',
    onAnswered: (answered) => navigation.navigate(stepAfter('CompanyAndTicker', answered)),
  });
  const { company_name = '', ticker_symbol = '' } = application.associated_stock_details ?? {};
  const { control, formState, handleSubmit } = useForm({
    mode: 'onChange',
    resolver: valibotResolver(companyAndTickerSchema),
    defaultValues: { companyName: company_name, tickerSymbol: ticker_symbol },
  });
  const submit = handleSubmit(({ companyName, tickerSymbol }) =>
    answer({
      associated_stock_details: {
        company_name: companyName,
        ticker_symbol: tickerSymbol.toUpperCase(),
      },
    }),
  );
  return (
    <QuestionPage
      title={templateTs1('investCompanyTitle')}
      subtitle={templateTs1('investCompanySubtitle')}
      backgroundColor="backgroundSecondary"
      footer={
        <Button
          color="productInvest"
          disabled={!formState.isValid}
          loading={isLoading}
          onPress={() => void submit()}
          analytics={['InvestCompanyAndTickerNextButton']}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1('next')}
        </Button>
      }
      testID={TEST_ID}
    >
      <Box gap="s">
        <TextInputController
          control={control}
          name="companyName"
          label={templateTs1('investCompanyName')}
          product="Invest"
          autoFocusWithDelay
          testID={`${TEST_ID}-company-input`}
        />
        <TextInputController
          control={control}
          name="tickerSymbol"
          label={templateTs1('investTickerSymbol')}
          product="Invest"
          autoCapitalize="characters"
          onEnterKeyPress={() => void submit()}
          testID={`${TEST_ID}-ticker-input`}
        />
      </Box>
    </QuestionPage>
  );
}
