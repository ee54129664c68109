import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { RowList } from 'vantu-ui/molecules/Row';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { TermsSheet } from '@/components/terms/TermsSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CrewlineRoutes } from '../routes';
import { PunctuatedInlineList } from './PunctuatedInlineList';
import { useFennixConfirmation } from './useFennixConfirmation';
import { useSubmitFennix } from './useSubmitFennix';
import '@/domain/crewline/strings';
import '../strings';

interface Props {
  route: RouteProp<CrewlineRoutes, 'FennixConfirmation'>;
}

/** What the customer gets and when it comes out of their pay, before they agree to it. */
export function FennixConfirmationScreen({ route: { params } }: Props) {
  const { formattedAmount, rows, term, ...texts } = useFennixConfirmation(params);
  const { submit, canSubmit, isPaying, isChecking } = useSubmitFennix(params);
  const { actionSheetRef, openSheet } = useSheet();
  return (
    <ScrollLayout
      footer={
        <Box gap="m">
          <Text variant="title-s-regular" color="contentTertiary" textAlign="center">
            {texts.termsPrefix}{' '}
            <PunctuatedInlineList
              items={[texts.termsLink]}
              renderItem={(title) => (
                <InlineLink product="Crewline" onPress={openSheet} testID="crewline-terms">
                  {title}
                </InlineLink>
              )}
              color="contentTertiary"
            />
            {texts.termsSuffix}
          </Text>
          <CarefulButton
            color="productBrand"
            disabled={!canSubmit}
            loading={isPaying}
            onPress={submit}
            analytics={['CrewlineFennixConfirmButton']}
            testID="crewline-confirm"
          >
            {texts.ctaText}
          </CarefulButton>
        </Box>
      }
      testID="crewline-confirmation"
    >
      <Box flexGrow={1} justifyContent="center" gap="xl">
        <Box alignItems="center" gap="xs">
          <Text variant="title-s-medium" color="contentSecondary">
            {templateTs1('fennixConfirmAmountLabel')}
          </Text>
          <Text variant="title-xxl-bold">{formattedAmount}</Text>
        </Box>
        <Card variant="flat" padding="m">
          <RowList
            data={[
              ...rows,
              { label: templateTs1('fennixConfirmTotalLabel'), value: formattedAmount },
            ]}
          />
        </Card>
        {isChecking ? (
          <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
            {templateTs1('fennixCheckingText')}
          </Text>
        ) : null}
      </Box>
      <TermsSheet
        actionSheetRef={actionSheetRef}
        terms={[term]}
        analyticsName="CrewlineTermsSheet"
        testID="crewline-terms-sheet"
      />
    </ScrollLayout>
  );
}
