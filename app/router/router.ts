import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
  TabActions,
} from '@react-navigation/native';
import { Modal } from 'framework/ui-kit/Modal';
import { homes, isHome, type TabName } from './homes';
import { isScreen, whenLoaded } from './loadScreen';
import type { RouteName, Routes, Target } from './routes';

/** So long after a navigation the next tap counts as part of the same double tap. */
export const GUARD_MS = 200;

interface CurrentScreen {
  name: string;
  params: Record<string, unknown>;
  key?: string;
}

type Way = 'open' | 'pop' | 'back';
type Action = Parameters<typeof container.dispatch>[0];
type AnyState = NavigationState | PartialState<NavigationState>;
type ParamsOf<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];

/** So long a screen slides in or out. */
export const SLIDE_MS = 250;

/** For the app root alone; screens use `router`. */
export const container = createNavigationContainerRef<Record<string, object | undefined>>();

const stack = () => (container.isReady() ? container.getRootState() : undefined);

/**
 * The innermost screen that shows; a home that has not been drawn yet stands on its first tab.
 * A tab goes by the parameters that its home was opened with.
 */
function innermost(state: AnyState | undefined, outer?: object): CurrentScreen | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route) return undefined;
  const params = { ...outer, ...route.params };
  if (route.state) return innermost(route.state, params);
  const name = isHome(route.name) ? homes[route.name][0] : route.name;
  return { name, params, key: route.key };
}

let shown: CurrentScreen | undefined;
let open = true;
/** Screens beneath a change that was done: their keys in the stack. */
let stale = new Set<string>();
/** Told of a change that was done after the user had left its screen. */
const lateChange = new Set<() => void>();

/** Runs what the screen now shown loads on entry. */
export function follow(way: Way) {
  const from = shown;
  shown = innermost(stack());
  const same = from && shown && from.name === shown.name && (from.key === shown.key || isHomeTab(shown.name));
  if (!shown || same) return;
  const isStale = stale.delete(stack()?.routes.at(-1)?.key ?? '');
  if (way === 'back' && !isStale && !from?.params.reloadBack) return;
  enter(shown, way === 'open', from);
}

function enter({ name, params }: CurrentScreen, opened: boolean, from?: CurrentScreen) {
  whenLoaded(tabScreen(name), (module) => {
    if (shown?.name === name) module.onEnter?.({ params, opened, from });
  });
}

const isHomeTab = (name: string) =>
  Object.values(homes).some((tabs) => (tabs as readonly string[]).includes(name));

/** The "User" tab shows the screen "UserInfo"; every other tab is named like its screen. */
export const tabScreen = (tab: string) => (tab === 'User' ? 'UserInfo' : tab);

/** The user steps back from the screen, and nothing on it is done. What the stack does by itself is a swipe. */
let isStepBack = true;

let raiseShield = () => {};
/** What keeps a second tap from the new screen says how: it has to stand before that screen does. */
export const onStep = (raise: () => void) => {
  raiseShield = raise;
};

function go(way: Way, action: Action, leaves = false) {
  if (!container.isReady()) return;
  raiseShield();
  isStepBack = leaves;
  container.dispatch(action);
  isStepBack = true;
  follow(way);
}

/** Drops a second navigation that comes within 200 ms: a double tap opens one screen. */
function guarded(way: Way, action: () => Action | undefined, leaves?: boolean) {
  if (!open) return;
  const next = action();
  if (!next) return;
  open = false;
  setTimeout(() => {
    open = true;
  }, GUARD_MS);
  go(way, next, leaves);
}

/** The place of the sign-in, which may stand over a half-filled form: no way leads beneath it. */
const floor = () => Math.max(0, stack()?.routes.findIndex(({ name }) => name === 'Login') ?? 0);
const reachable = () => stack()?.routes.slice(floor()) ?? [];
const popAction = (count: number) => {
  const most = reachable().length - 1;
  return most > 0 && count > 0 ? StackActions.pop(Math.min(count, most)) : undefined;
};

type Entries = PartialState<NavigationState>['routes'];
/** Those that are open already stay as they are. */
const leaveOnly = (routes: readonly object[]) =>
  CommonActions.reset({ index: routes.length - 1, routes: routes as Entries });

export const isRoute = (name: string): name is RouteName => isScreen(name) || isHome(name);

export const router = {
  /** Shows the route: goes back to it when it is in the stack, else opens it. */
  navigate<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
    guarded('open', () => CommonActions.navigate(name, params, { pop: true }));
  },
  /** Opens the route on top, also when it is there already. */
  push<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
    guarded('open', () => StackActions.push(name, params));
  },
  /** Opens the route that a notification names: it is no part of a double tap, and never dropped. */
  openNotice(name: RouteName, params: object) {
    go('open', StackActions.push(name, params));
  },
  replace<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
    guarded('open', () => StackActions.replace(name, params));
  },
  /** `push` for what a table names. */
  open({ to, params }: Target) {
    guarded('open', () => StackActions.push(to, params));
  },
  /** One step back that counts as done here: the list beneath loads anew. */
  pop(count = 1) {
    guarded('pop', () => popAction(count));
  },
  /** The step of a header's arrow: a half-filled form asks first. */
  leave() {
    guarded('pop', () => popAction(1), true);
  },
  /** Whether the screen that is about to go is left by the user, and not because it is done. */
  isStepBack: () => isStepBack,
  /** Leaves the screen with the key and everything above it. */
  popPast(key: string) {
    guarded('pop', () => {
      const routes = stack()?.routes ?? [];
      const place = routes.findIndex((route) => route.key === key);
      return place > floor() ? StackActions.pop(routes.length - place) : undefined;
    });
  },
  /**
   * The step of the hardware button, the browser and the swipe: never held up, and the list beneath stays
   * unless something was changed meanwhile.
   */
  back() {
    const action = popAction(1);
    if (action) go('back', action, true);
  },
  tab(name: TabName) {
    const home = stack()?.routes.at(-1)?.state;
    guarded('open', () => ({ ...TabActions.jumpTo(name), target: home?.key }));
  },
  /** Leaves the one route, or a new sign-in over what the last one stood over. Never dropped. */
  reset<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
    Modal.closeAll();
    const beneath = name === 'Login' ? (stack()?.routes.slice(0, floor()) ?? []) : [];
    go('open', leaveOnly([...beneath, { name, params }]));
  },
  /** Puts the sign-in over all that is open. */
  cover() {
    Modal.closeAll();
    go('open', StackActions.push('Login'));
  },
  isCovering: () => floor() > 0,
  /** The user is back where he was. What the screens were loading when the login ended comes anew. */
  uncover() {
    const count = reachable().length;
    stale = new Set(stack()?.routes.map(({ key }) => key));
    go('pop', StackActions.pop(count));
  },
  /** Leaves the sign-in alone, and nothing beneath it. */
  dropCovered() {
    go('open', leaveOnly(reachable()));
  },
  /**
   * A change was done, or may have been: the screens beneath load anew, whatever way leads back to them. So does the one that
   * shows when the user has left the change's own screen, which `isHere` (of `here`) tells.
   */
  changed(isHere: () => boolean) {
    stale = new Set(
      stack()
        ?.routes.slice(0, -1)
        .map(({ key = '' }) => key),
    );
    if (!shown || isHere()) return;
    enter(shown, false);
    for (const tell of lateChange) tell();
  },
  /** Tells the screen that shows of a change whose own screen the user has left meanwhile; ends with what it yields. */
  onLateChange(tell: () => void) {
    lateChange.add(tell);
    return () => void lateChange.delete(tell);
  },
  current: () => innermost(stack()),
  /** Asked later, tells whether the screen that shows now still does: a slow step leads on from there only. */
  here() {
    const key = router.current()?.key;
    return () => router.current()?.key === key;
  },
  canPop: () => reachable().length > 1,
  isOpen: (name: RouteName) => reachable().some((route) => route.name === name),
  /** Everything that a signed-in user sees stands on another screen than the login. */
  isSignedIn: () => !!stack() && reachable()[0]?.name !== 'Login',
};
