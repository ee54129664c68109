import { valibotResolver } from '@hookform/resolvers/valibot';
import type { ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { QuestionPage, type QuestionPageProps } from '@/components/QuestionPage';
import {
  AccountNumberControllerTextInput,
  RoutingNumberControllerTextInput,
} from '@/core/forms/inputs/bankNumberInputs';
import { accountNumberSchema, routingNumberSchema } from '@/core/forms/schemas/codeSchemas';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const schema = v.object({ ...accountNumberSchema.entries, ...routingNumberSchema.entries });

export type BankNumbers = v.InferOutput<typeof schema>;

interface BankNumbersPageProps
  extends Pick<QuestionPageProps, 'title' | 'subtitle' | 'backgroundColor'> {
  buttonText: string;
  analytics: AnalyticsPair;
  product?: ProductName;
  /** The page stays busy until it has ended. */
  onSubmit: (numbers: BankNumbers) => Promise<unknown>;
  /** Opens the page that says where the numbers are found. */
  onInfo: () => void;
  /** What lies over the page. */
  children?: ReactNode;
  testID: string;
}

/** Asks for the numbers of an account at another bank. */
export function BankNumbersPage(props: BankNumbersPageProps) {
  const {
    title,
    subtitle,
    buttonText,
    analytics,
    product,
    onSubmit,
    onInfo,
    testID,
    backgroundColor,
    children,
  } = props;
  const { control, formState, handleSubmit } = useForm({
    resolver: valibotResolver(schema),
    defaultValues: { accountNumber: '', routingNumber: '' },
    mode: 'onTouched',
  });
  const { errors, isSubmitting, isValid } = formState;
  const runOneAtATime = useOneAtATime();
  const submit = () => runOneAtATime(handleSubmit(onSubmit));
  useLoader({ isLoading: isSubmitting });
  return (
    <QuestionPage
      title={title}
      subtitle={subtitle}
      backgroundColor={backgroundColor}
      footer={
        <Button
          color={product && getProductButtonColor(product)}
          disabled={!isValid}
          loading={isSubmitting}
          onPress={submit}
          analytics={analytics}
          testID={`${testID}-button`}
        >
          {buttonText}
        </Button>
      }
      testID={`${testID}-layout`}
    >
      <Box gap="m">
        <RoutingNumberControllerTextInput
          control={control}
          name="routingNumber"
          product={product}
          autoFocusWithDelay
          tooltip={errors.routingNumber && templateTs1('financialDeviceRoutingNumberError')}
          testID={testID}
        />
        <AccountNumberControllerTextInput
          control={control}
          name="accountNumber"
          product={product}
          tooltip={errors.accountNumber && templateTs1('financialDeviceAccountNumberError')}
          onEnterKeyPress={submit}
          testID={testID}
        />
        <Box paddingHorizontal="s" alignItems="flex-start">
          <Link
            label={templateTs1('financialDeviceLinkBankManuallyInfoLink')}
            product={product}
            onPress={onInfo}
            testID={`${testID}-info`}
          />
        </Box>
      </Box>
      {children}
    </QuestionPage>
  );
}
