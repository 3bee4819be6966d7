import type { ComponentType } from 'react';

/** How a screen was entered; see `onEnter` of `ScreenModule`. */
export interface Entry<Params = unknown> {
  params: Params;
  /** Opened, and not come back to. */
  opened: boolean;
  /** The screen left, or none at the start. */
  from?: { name: string; params: Record<string, unknown> };
}

/** A screen's file: the screen as its default export and, for a list, what it loads on every entry. */
export interface ScreenModule<Params> {
  default: ComponentType<{ params: Params }>;
  /**
   * Runs when the screen is entered: opened, or come back to by a pop. After a back (hardware,
   * browser, swipe) it runs only when something was changed or the screen left was opened with `reloadBack`.
   */
  onEnter?: (entry: Entry<Params>) => void;
}

/** A feature's screens by route name. `Routes` gives each route's parameters; without any a screen gets `{}`. */
export type Screens<Routes> = {
  [Name in keyof Routes]: () => Promise<
    ScreenModule<Routes[Name] extends undefined ? object : NonNullable<Routes[Name]>>
  >;
};
