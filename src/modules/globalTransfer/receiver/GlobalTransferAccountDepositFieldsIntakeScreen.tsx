import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { Controller, useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { FormattedTextInput } from '@/core/forms/inputs/FormattedTextInput';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetGlobalTransferAccountDepositFieldsQuery } from '@/domain/globalTransfer/globalTransferApi';
import {
  isCashPickupGlobalTransfer,
  makeDepositFieldsIntakeHeaderTitle,
} from '@/domain/globalTransfer/serviceOptions';
import { isWeb } from '@/platform/os';
import { ChoiceField } from '../ChoiceField';
import type { GlobalTransferNavigation, GlobalTransferRoutes } from '../routes';
import { useDraft, useKeepDraft } from '../transferDraft';
import { useTransferHeader } from '../useTransferHeader';
import { useUpdateTransfer } from '../useUpdateTransfer';
import {
  depositFieldsRequest,
  type FormField,
  type FormValues,
  getDefaultValues,
  nameAccount,
  spellForBank,
  splitValues,
  toFormFields,
} from './depositForm';
import '../strings';

type Deposit = GlobalTransferRoutes['GlobalTransferAccountDepositFieldsIntakeScreen'];

const logger = baseLogger.extend('GlobalTransferAccountDepositFieldsIntakeScreen');
const TEST_ID = 'global-transfer-account-deposit-fields';

/** What the one who pays out must know of the receiver, as the back end says. */
export function GlobalTransferAccountDepositFieldsIntakeScreen({
  route: { params: transfer },
}: StaticScreenProps<Deposit>) {
  const { data, isFetching, refetch } = useGetGlobalTransferAccountDepositFieldsQuery(
    depositFieldsRequest(transfer),
  );
  useTransferHeader(transfer.destination);
  if (data?.fields) return <DepositForm transfer={transfer} fields={toFormFields(data.fields)} />;
  return (
    <QuestionPage
      title={makeDepositFieldsIntakeHeaderTitle(transfer.offer.service_option_code) ?? ''}
      testID={`${TEST_ID}-screen`}
    >
      {isFetching ? (
        <TransactionDetailsListSkeleton />
      ) : (
        <LoadFailedCard
          title={templateTs1('globalTransferFormFailedTitle')}
          onRetry={refetch}
          testID={`${TEST_ID}-load-failed`}
        />
      )}
    </QuestionPage>
  );
}

interface DepositFormProps {
  transfer: Deposit;
  fields: FormField[];
}

function DepositForm({ transfer: { isCorrection, ...transfer }, fields }: DepositFormProps) {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation<GlobalTransferNavigation>();
  const { update, isUpdating } = useUpdateTransfer(logger);
  const { destination, offer, receiver } = transfer;
  // Somebody else has another account.
  const draftKey = JSON.stringify(['deposit', depositFieldsRequest(transfer), receiver]);
  const draft = useDraft<FormValues>(draftKey);
  const { control, formState, getValues, handleSubmit } = useForm<FormValues>({
    mode: 'onTouched',
    defaultValues: { ...getDefaultValues(fields, destination.phone_dial_codes), ...draft },
  });
  useKeepDraft(draftKey, getValues);

  const submit = handleSubmit(async (values) => {
    let parts: ReturnType<typeof splitValues>;
    try {
      parts = splitValues(fields, values, destination.phone_dial_codes);
    } catch (error) {
      // The app is older than the form: the customer can't mend that here.
      logger.error('Unable to read the deposit form', { error });
      dispatch(
        showErrorModal({
          headerText: templateTs1('globalTransferUpdateFailedHeader'),
          subheaderText: templateTs1(
            isWeb() ? 'globalTransferFormTooNewInBrowserText' : 'globalTransferFormTooNewText',
          ),
          product: 'Cash',
        }),
      );
      return;
    }
    const { target_account, ...contact } = parts;
    const news = {
      receiver: { name: receiver, ...contact },
      target_account,
      // Who pays out cash only knows the receiver by these.
      account: isCashPickupGlobalTransfer(offer.service_option_code)
        ? undefined
        : nameAccount(parts),
    };
    await update(transfer, news, (id) =>
      navigate(
        isCorrection ? 'GlobalTransferReviewTransferScreen' : 'GlobalTransferDiligenceScreen',
        { ...transfer, globalTransferId: id },
      ),
    );
  });

  return (
    <QuestionPage
      title={makeDepositFieldsIntakeHeaderTitle(offer.service_option_code) ?? ''}
      subtitle={templateTs1('globalTransferAccountDepositSubtitle', {
        name: receiver.first_name,
      })}
      footer={
        <Button
          color="productCash"
          disabled={!formState.isValid}
          loading={isUpdating}
          onPress={() => void submit()}
          analytics={['GlobalTransferAccountDepositContinueButton']}
          testID={`${TEST_ID}-continue-button`}
        >
          {templateTs1('continue')}
        </Button>
      }
      testID={`${TEST_ID}-screen`}
    >
      <Box gap="s">
        {fields.map((formField) => (
          <Controller
            key={formField.name}
            control={control}
            name={formField.name}
            rules={{ validate: (value) => formField.findFault(value) ?? true }}
            render={({ field: { onChange, ...field }, fieldState: { error } }) =>
              formField.kind === 'choice' ? (
                <ChoiceField
                  label={formField.label}
                  options={formField.options}
                  value={field.value}
                  onChoose={onChange}
                  sheetAnalytics={['GlobalTransferAccountDepositFieldsSheet']}
                  analyticsOf={() => [
                    'GlobalTransferAccountDepositFieldSelectCell',
                    {
                      selectedOption: formField.options.find(({ value }) => value === field.value)
                        ?.description,
                      enumerationKey: formField.name,
                    },
                  ]}
                  testID={`${TEST_ID}-${formField.name}-input`}
                />
              ) : (
                <FormattedTextInput
                  {...field}
                  label={formField.label}
                  leadingText={formField.kind === 'phone country code' ? '+' : undefined}
                  keyboardType={formField.kind === 'text' ? 'default' : 'number-pad'}
                  format={(text) => spellForBank(formField, text)}
                  onChangeText={onChange}
                  isError={error !== undefined}
                  tooltip={error?.message}
                  dangerouslyHideTooltip={!error}
                  editable={!isUpdating}
                  autoComplete="off"
                  autoCorrect={false}
                  autoCapitalize={
                    formField.name.startsWith('targetAccount') ? 'characters' : 'words'
                  }
                  product="Cash"
                  testID={`${TEST_ID}-${formField.name}-input`}
                />
              )
            }
          />
        ))}
      </Box>
    </QuestionPage>
  );
}
