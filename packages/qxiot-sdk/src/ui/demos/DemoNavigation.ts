interface Params {
  title?: string;
}

/** What a demo page needs of the navigator in which an app registers it. */
export interface DemoNavigation {
  state: { routeName: string; params?: Params };
  setParams(params: Params): void;
  push(routeName: string, params: Params): void;
  goBack(): void;
}

export interface DemoProps {
  navigation: DemoNavigation;
}
