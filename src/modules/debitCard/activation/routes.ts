/*
 * Types the params of the activation screens. SetPin can be opened without params, so its reader
 * has to allow for undefined, as SetPinScreen does.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { CardSwitcherStackRoutes } from '@/modules/cardSwitcher/routes';

/** From the envelope to a card that pays. */
export type CardActivationRoutes = CardSwitcherStackRoutes & {
  ActivateCard: undefined;
  SetPin: { cardId?: string; isCardActivationFlow?: boolean } | undefined;
};

/**
 * For a parent navigator: passing { screen: 'SetPin', params } opens that inner page directly.
 */
export type CardActivationStackRoutes = {
  CardActivation: NavigatorScreenParams<CardActivationRoutes> | undefined;
};
