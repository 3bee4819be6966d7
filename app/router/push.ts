import { getStore } from 'framework/core/storage';
import { Modal } from 'framework/ui-kit/Modal';
import { Toast } from 'framework/ui-kit/Toast';
import type { PushNotice } from 'host/push';
import { entrances, homes, isHome, personal } from './homes';
import { type Extra, MissingRecord } from './noticeParams';
import { isRoute, router } from './router';
import type { RouteName } from './routes';

interface Page {
  name: RouteName;
  params: object;
}

type Readers = Partial<Record<string, (extra: Extra) => object>>;

let loadNotices: () => Promise<{ notices: Readers }>;
let notices: Readers | undefined;

/** The app root hands over how every feature reads its parameters, which is loaded with the first notification. */
export function provideNotices(load: typeof loadNotices) {
  loadNotices = load;
}

/** What was tapped before a home was open, with the phone number of who was signed in last by then. */
let waiting: { page: Page; owner: Promise<string | undefined> } | undefined;
let opened: { page: Page; isHere: () => boolean } | undefined;

const lastUser = () => getStore<string>('account');

/** A home is open, or the store's address is asked for on the way there. */
const hasEntered = () =>
  router.isOpen('AddressSetting') || Object.keys(homes).some((name) => isHome(name) && router.isOpen(name));
/** Who chooses another business over a home may be on the way into a store: what he may do there isn't known yet. */
const isAtWork = () => hasEntered() && !router.isOpen('FuncList');

function parse(text: string): { url?: unknown; extra?: unknown } | undefined {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}

/** Homes, and what leads into them, open by the sign-in and by a switch: a notification can't put them over one. */
const leadsElsewhere = (name: string) =>
  entrances.has(name) || isHome(name) || Object.values(homes).some(([work]) => work === name);

/** The screen with its parameters; without what it is about, the page that says so. */
async function pageOf({ redirect }: PushNotice): Promise<Page | undefined> {
  if (typeof redirect !== 'string') return;
  const { url, extra } = parse(redirect) ?? {};
  if (typeof url !== 'string' || !isRoute(url) || leadsElsewhere(url)) return;
  notices ??= (await loadNotices()).notices;
  const sent: Extra = { ...(typeof extra === 'object' && extra) };
  try {
    return { name: url, params: { ...notices[url]?.(sent), reloadBack: sent.reloadBack === true } };
  } catch (failure) {
    if (failure instanceof MissingRecord) return { name: 'UnknownRecord', params: { what: failure.what } };
    throw failure;
  }
}

function show(page: Page) {
  Modal.closeAll();
  router.openNotice(page.name, page.params);
  opened = { page, isHere: router.here() };
}

const keep = (page: Page) => {
  waiting = { page, owner: lastUser() };
};

/**
 * Opens the route that a notification names; for who has yet to sign in, or to choose where to work, over the home that
 * he then comes to.
 */
export async function openPush(notice: PushNotice) {
  const page = await pageOf(notice).catch(() => Toast.info('页面没有打开，请检查网络'));
  if (!page) return;
  if (router.isSignedIn() && (isAtWork() || personal.has(page.name))) return show(page);
  keep(page);
  if (router.isSignedIn()) Toast.info('请先进入门店或户头，页面随后打开');
}

/** Opens what waits for a home, unless somebody else has signed in meanwhile. */
export async function openWaiting() {
  if (!waiting || !isAtWork()) return;
  const { page, owner } = waiting;
  waiting = undefined;
  const [meant, current] = await Promise.all([owner, lastUser()]);
  if (meant && meant === current && isAtWork()) show(page);
}

/** The login is lost: the notification's page that shows opens again after the next sign-in. */
export function keepNotice() {
  if (opened?.isHere()) keep(opened.page);
}

/** The user signs out. */
export function forgetNotice() {
  waiting = undefined;
}
