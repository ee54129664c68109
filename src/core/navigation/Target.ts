type Routes = ReactNavigation.RootParamList;

export type RouteName = keyof Routes;

/** What a route takes; a stack takes the screen in it. */
export type ParamsOf<Name extends RouteName> = Routes[Name];

export type ScreenOf<Name extends RouteName> = Extract<
  ParamsOf<Name>,
  { screen: unknown }
>['screen'];

/** Its parameters, left out where it has none. */
export type RestOf<Name extends RouteName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

/** What leads to a place in the app, as `navigate` takes it. */
export type Target<Name extends RouteName = RouteName> = Name extends unknown
  ? [name: Name, ...rest: RestOf<Name>]
  : never;
