import { Children, type ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { CardTitle } from 'vantu-ui/molecules/cards/CardTitle';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';

interface AccountSectionProps {
  title: string;
  /** Stands where there are no rows. */
  emptyText: string;
  addLabel: string;
  /** Without it nothing can be added. */
  onAdd?: () => void;
  children: ReactNode;
  testID: string;
}

export function AccountSection(props: AccountSectionProps) {
  const { title, emptyText, addLabel, onAdd, children, testID } = props;
  return (
    <>
      <Box marginHorizontal="s">
        <CardTitle title={title} testID={`${testID}-title`} />
      </Box>
      <Card testID={testID}>
        {Children.count(children) > 0 ? (
          children
        ) : (
          <Box paddingVertical="m" borderBottomWidth={onAdd ? 1 : 0} borderColor="borderSecondary">
            <Text variant="body-s-regular" color="contentSecondary">
              {emptyText}
            </Text>
          </Box>
        )}
        {onAdd ? (
          <SmallCell
            LeftmostColumn={<VANTUIcon name="GenericPlusCircle" size="sxl" product="Cash" />}
            leftColumnPrimaryLabel={addLabel}
            onPress={onAdd}
            testID={`${testID}-add`}
          />
        ) : null}
      </Card>
    </>
  );
}
