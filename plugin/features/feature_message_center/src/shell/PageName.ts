/** The pages of the stack. Statistics and the host know them by these names too. */
export enum PageName {
  Main = 'MessageCenterMain',
  MainDiscoverEntry = 'MessageCenterMainDiscoverEntry',
  PromotionMessage = 'PromotionMessage',
  SystemMessage = 'SystemMessage',
  ShareMessage = 'ShareMessage',
  DeviceMessage = 'DeviceMessage',
}

/** What each page is opened with. */
export type MessageRoutes = {
  MessageCenterMain: undefined;
  MessageCenterMainDiscoverEntry: undefined;
  PromotionMessage: undefined;
  SystemMessage: undefined;
  ShareMessage: undefined;
  DeviceMessage: { duid: string; name: string; devicesPicture: string };
};
