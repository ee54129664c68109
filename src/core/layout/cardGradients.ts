/** The borders of the home screen's product cards: a colour that fades to both sides. */
type CardGradient = readonly [string, string, string];

const CLEAR_BLUE = '#5AC1FF00';
const CREDIT: CardGradient = ['#C157EB00', '#EB66FF', '#C157EB00'];

export const makeCardGradient = (color: string): CardGradient => [CLEAR_BLUE, color, CLEAR_BLUE];

export const BANKING_CARD_GRADIENT = makeCardGradient('#33BBFF');
export const POINTS_CARD_GRADIENT = makeCardGradient('#96E8D2');
export const EXTERNAL_TRANSFER_GRADIENT = makeCardGradient('#3F1C1C1E');
export const CB_CARD_GRADIENT = CREDIT;
export const CI_CARD_GRADIENT = CREDIT;
export const LOANS_CARD_GRADIENT = CREDIT;
export const CREDIT_CARD_GRADIENT = CREDIT;
export const INVEST_CARD_GRADIENT: CardGradient = ['#00E2CF00', '#00E2CF99', '#00E2CF00'];
export const CRYPTO_CARD_GRADIENT: CardGradient = ['#D1FF4700', '#D1FF4799', '#D1FF4700'];
