import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface CheckInDoubtPageProps {
  amount: number;
  isBusy: boolean;
  onPress: () => void;
}

/** Keeps customers from depositing a check again before they know what became of it. */
export const CheckInDoubtPage = ({ amount, isBusy, onPress }: CheckInDoubtPageProps) => (
  <InformationWithFooterTemplate
    image={
      <VANTUIcon name="GenericWarningCircle" size="_interstitialIcon" color="contentSecondary" />
    }
    title={templateTs1('remoteCheckDepositInDoubtHeader')}
    subtitle={templateTs1('remoteCheckDepositInDoubtText', { amount: toCurrencyFormat(amount) })}
    makeFooterSticky
    buttonText={templateTs1('remoteCheckDepositInDoubtButton')}
    buttonColor="productCash"
    ctaLoading={isBusy}
    buttonOnPress={onPress}
    testID="check-in-doubt"
  />
);
