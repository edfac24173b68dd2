/** The names of the pages. Statistics and the host use them too. */
export enum PageName {
  Main = 'MessageCenterMain',
  MainDiscoverEntry = 'MessageCenterMainDiscoverEntry',
  PromotionMessage = 'PromotionMessage',
  SystemMessage = 'SystemMessage',
  ShareMessage = 'ShareMessage',
  DeviceMessage = 'DeviceMessage',
}

/** The parameters of each page. */
export type MessageRoutes = {
  MessageCenterMain: undefined;
  MessageCenterMainDiscoverEntry: undefined;
  PromotionMessage: undefined;
  SystemMessage: undefined;
  ShareMessage: undefined;
  DeviceMessage: { duid: string; name: string; devicesPicture: string };
};
