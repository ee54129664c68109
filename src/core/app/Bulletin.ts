/** A notice on one of the app's bulletin boards. */
export type Bulletin = {
  id: string;
  header: string;
  subheader: string;
  buttonText?: string;
  link?: string;
  image?: string;
  product?: string;
  backgroundColor: string;
  headerColor: string;
  subheaderColor: string;
  isMarketingBulletin: boolean;
  /** The board it is meant for, or several separated by commas. */
  displayScreens: string;
  isDismissible: boolean;
  /** Lower comes first. */
  priority: number;
  pocketId?: string;
  deviceType?: string;
};
