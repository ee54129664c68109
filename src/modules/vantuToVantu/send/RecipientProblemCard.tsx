/*
 * Turns a recipient problem into a card with a title, an explanation and a button back to the
 * recipient search. The problem picks a pair of string keys, and the address is filled into the
 * title alone.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';
import type { RecipientProblem } from './useRecipient';

/**
 * Title first, then text. The keys have to cover every RecipientProblem, or the lookup by problem
 * no longer type-checks.
 */
const TEXTS = {
  unknown: ['sendUnknownUserTitle', 'sendUnknownUserText'],
  self: ['sendToSelfTitle', 'sendToSelfText'],
  'foreign number': ['sendForeignNumberTitle', 'sendForeignNumberText'],
} as const;

interface Props {
  problem: RecipientProblem;
  /** The user name or number that the screen was opened with. */
  address: string;
}

/** Stands in the keypad's place where nothing can be sent. */
export function RecipientProblemCard({ problem, address }: Props) {
  // popTo goes back to a search screen already in the stack instead of pushing another above this
  // one.
  const navigation = useNavigation();
  const [title, text] = TEXTS[problem];
  return (
    <Card marginTop="m">
      <ListMessage
        title={templateTs1(title, { address })}
        text={templateTs1(text)}
        buttonText={templateTs1('sendChooseRecipientButton')}
        buttonColor="productCash"
        onPress={() => navigation.dispatch(StackActions.popTo('VantuToVantuRecipientSearch'))}
        analytics={['VantuToVantuChooseRecipientButton']}
        testID="vantu-to-vantu-recipient-problem"
      />
    </Card>
  );
}
