/** What other customers do, told on the discover tab. */
export type SocialProofTile = {
  id: string;
  header: string;
  subheader: string;
  buttonText?: string;
  link?: string;
  displayScreens: string;
  product?: string;
  deviceType?: string;
  image: 'GenericNotifications';
  isDismissible: true;
  isMarketingBulletin: false;
};
