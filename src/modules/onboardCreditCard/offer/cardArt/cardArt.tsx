import type { ImageSourcePropType } from 'react-native';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';

/* The cards that may be offered, each as high as its page has room for. */

const CASH_REWARDS = require('../../../../../assets/images/preQualCashRewardsCreditCardCoin/preQualCashRewardsCreditCardCoin.png');
const SPEND = require('../../../../../assets/images/preQualPLCCCreditCardCoin/preQualPLCCCreditCardCoin.png');
const MORE_COINS = require('../../../../../assets/images/cashRewardsCreditCardCoin/cashRewardsMoreCoins.png');
const BOTH = require('../../../../../assets/images/directApplyCard/directApplyCard.png');

const COIN: CardImageSize = { imageWidth: 390, imageHeight: 220, fullImageWidth: 450 };
const COIN_ON_FIRM_OFFER: CardImageSize = { ...COIN, imageHeight: 139 };
const QUICK_SCREEN: CardImageSize = { imageWidth: 390, imageHeight: 200 };
const APPLY: CardImageSize = { imageWidth: 390, imageHeight: 132 };

interface CardImageProps {
  source: ImageSourcePropType;
  size: CardImageSize;
  /** Lets the picture fill its place and lose its edges. */
  isCover?: boolean;
}

function CardImage({ source, size, isCover }: CardImageProps) {
  const { width, height } = useCardImageHeight(size);
  const resizeMode = isCover ? 'cover' : 'contain';
  return <ThemedImage source={source} width={width} height={height} resizeMode={resizeMode} />;
}

interface CoinCardProps {
  /** Leaves room for the notices that a firm offer comes with. */
  isFOOC?: boolean;
}

const coinSize = ({ isFOOC }: CoinCardProps) => (isFOOC ? COIN_ON_FIRM_OFFER : COIN);

export const CashRewardsCoinCreditCard = (props: CoinCardProps) => (
  <CardImage source={CASH_REWARDS} size={coinSize(props)} />
);
export const PLCCCoinCreditCard = (props: CoinCardProps) => (
  <CardImage source={SPEND} size={coinSize(props)} />
);
export const CashRewardsMoreCoinsCreditCard = () => <CardImage source={MORE_COINS} size={COIN} />;

export const QuickScreenCashRewardsCreditCard = () => (
  <CardImage source={CASH_REWARDS} size={QUICK_SCREEN} isCover />
);
export const QuickScreenPLCCCreditCard = () => (
  <CardImage source={SPEND} size={QUICK_SCREEN} isCover />
);
export const PreQualCashRewardsCoinCreditCard = () => (
  <CardImage source={CASH_REWARDS} size={APPLY} />
);
export const PreQualPLCCCoinCreditCard = () => <CardImage source={SPEND} size={APPLY} />;
/** Before anything is decided, it may become either card. */
export const CreditCardDirectApplyCard = () => <CardImage source={BOTH} size={APPLY} />;

interface CardImageSize {
  imageWidth: number;
  imageHeight: number;
  /** How wide it is drawn in a window wider than `imageWidth`; that by itself when absent. */
  fullImageWidth?: number;
}

/** Shrinks a picture with the window, and keeps its proportions. */
function useCardImageHeight({ imageWidth, imageHeight, fullImageWidth }: CardImageSize) {
  const { width } = useThemedWindowDimensions();
  const isMax = width > imageWidth;
  return {
    isMax,
    width: isMax ? (fullImageWidth ?? imageWidth) : width,
    height: isMax ? imageHeight : (width * imageHeight) / imageWidth,
  };
}
