declare module 'react-native-web' {
  export * from 'react-native';

  /** The imported pictures with their sizes. */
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
    /** The picture as a data URL. */
    embedded?: string;
  }
}

declare module 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListCellRenderer.js' {
  import type { Component } from 'react';

  type Values = Record<string, unknown>;

  export default class CellRenderer extends Component<Values, { separatorProps: Values }> {}
}
