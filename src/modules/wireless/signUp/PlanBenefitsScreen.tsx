import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PLAN_FEATURES } from './planTexts';

export const PlanBenefitsScreen = () => (
  <QuestionPage
    title={templateTs1('wirelessPlanBenefitsTitle')}
    subtitle={templateTs1('wirelessPlanBenefitsSubtitle')}
    testID="plan-benefits-screen"
  >
    <Card>
      {PLAN_FEATURES.map(({ id, title, icon }, index) => (
        <SmallCell
          key={id}
          LeftmostColumn={<VANTUIcon name={icon.name} color="productWirelessPrimary" />}
          leftColumnPrimaryLabel={title}
          multilinePrimaryLabel
          chevron={false}
          borderBottom={index < PLAN_FEATURES.length - 1}
          testID={id}
        />
      ))}
    </Card>
  </QuestionPage>
);
