import type { ReactNode } from 'react';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';

type CashTutorialItem = { id: string; icon: ReactNode; text: string };

/** What happens at the register, one step after the other. */
export const CashBarcodeTutorial = ({ iconBoxes }: { iconBoxes: CashTutorialItem[] }) => (
  <Card variant="flat" marginBottom="none">
    {iconBoxes.map(({ id, icon, text }, index) => (
      <SmallCell
        key={id}
        LeftmostColumn={icon}
        leftColumnPrimaryLabel={text}
        multilinePrimaryLabel
        chevron={false}
        borderBottom={index < iconBoxes.length - 1}
        testID={`cash-barcode-step-${id}`}
      />
    ))}
  </Card>
);
