/*
 * Draws the round avatar beside a chat message: a drawing picked by product for support, a
 * monogram from the signed-in profile for the customer. `MessageProfile` owns the circle, its
 * label and the choice of side, and hands the inside to one of two private components. A hidden
 * avatar keeps its full size but loses its colour and its drawing, and is kept from screen
 * readers.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { VantuLogo, WordmarkView } from 'vantu-ui/atoms/logos';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { vostrelWordmark } from 'vantu-ui/icons/wordmarks';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { PradelContactAvatar, parseUserMonogramColor } from '@/components/PradelContactAvatar';
import {
  selectProfileUserLastNameDisplay,
  selectProfileUserMonogramColor,
  selectProfileUserPreferredNameDisplay,
} from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ChatItem } from '@/domain/supportChat/ChatItem';
import type { ChatProduct } from '@/domain/supportChat/chatTypes';
import './strings';

interface MessageProfileProps {
  side: ChatItem['side'];
  product: ChatProduct;
  /** Keeps the place, so that what somebody says stands in one line. */
  isHidden: boolean;
  testID: string;
}

/**
 * Half of it is the corner radius, 18 for 36, which turns the square box into a circle.
 */
export const PROFILE_SIDE = 36;

/** Who speaks. The name is only read out: each side has its own edge. */
export function MessageProfile({ side, product, isHidden, testID }: MessageProfileProps) {
  // Any side other than 'left' gets the customer's label and avatar.
  const isAgent = side === 'left';
  return (
    <Box
      width={PROFILE_SIDE}
      height={PROFILE_SIDE}
      borderRadius={PROFILE_SIDE / 2}
      alignItems="center"
      justifyContent="center"
      backgroundColor={isAgent && !isHidden ? AGENT_COLORS[product] : undefined}
      accessible={!isHidden}
      accessibilityRole="image"
      accessibilityLabel={templateTs1(isAgent ? 'supportChatFromSupport' : 'supportChatFromYou')}
      aria-hidden={isHidden}
      testID={`${testID}-avatar-container`}
    >
      {isHidden ? null : isAgent ? (
        <AgentDrawing product={product} testID={`${testID}-avatar-agent`} />
      ) : (
        <CustomerAvatar testID={`${testID}-avatar-customer`} />
      )}
    </Box>
  );
}

/**
 * The `Record` type makes the compiler ask for a colour when a product is added. `AgentDrawing`
 * doesn't ask: a product without its own branch gets `VantuLogo`.
 */
const AGENT_COLORS: Record<ChatProduct, ColorKey> = {
  Brand: 'productBrandPrimary',
  CreditCard: 'backgroundPrimaryLight',
  Loans: 'productLoansPrimary',
};

function AgentDrawing({ product, testID }: Pick<MessageProfileProps, 'product' | 'testID'>) {
  if (product === 'Loans') {
    return <WordmarkView mark={vostrelWordmark} color="productLoans2ExtraDark" height={8} />;
  }
  if (product === 'CreditCard') {
    return <VANTUIcon name="MoneyMovementBank" size="m" color="backgroundPrimary" />;
  }
  return <VantuLogo color="accentA2XDark" height={8} testID={testID} />;
}

/** Nobody is known before they have signed in. */
function CustomerAvatar({ testID }: { testID: string }) {
  // All three selectors run before the early return, since hooks must run in the same order on
  // each render.
  const name = useAppSelector(selectProfileUserPreferredNameDisplay);
  const lastName = useAppSelector(selectProfileUserLastNameDisplay);
  const color = useAppSelector(selectProfileUserMonogramColor);
  // The preferred name alone decides: without it the icon is drawn, even when a last name or a
  // colour is known.
  if (!name) return <VANTUIcon name="AccountProfile" color="contentSecondary" testID={testID} />;
  return (
    <PradelContactAvatar
      name={name}
      lastName={lastName}
      color={parseUserMonogramColor(color)}
      testID={testID}
    />
  );
}
