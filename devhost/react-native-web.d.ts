declare module 'react-native-web' {
  export * from 'react-native';

  /** Pictures that the code requires, registered with their sizes. */
  export const AssetRegistry: {
    registerAsset(asset: Asset): number;
    getAssetByID(id: number): Asset;
  };

  interface Asset {
    httpServerLocation: string;
    name: string;
    type: string;
    scales: number[];
    width: number;
    height: number;
    /** The picture itself, as an address. */
    embedded?: string;
  }
}
