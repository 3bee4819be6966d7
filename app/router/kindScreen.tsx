import type { Entry, ScreenModule } from 'app/router/screen';
import type { ComponentType } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each kind has its own records.
type Kind = any;

interface SharedScreen {
  default: ComponentType<{ kind: Kind; params: Kind }>;
  onEnter?: (entry: Entry, kind: Kind) => void;
}

/** A screen that several kinds of records share, for one of them. */
export const kindScreen =
  <Params extends object>(loadScreen: () => Promise<SharedScreen>, loadKind: () => Promise<Kind>) =>
  async (): Promise<ScreenModule<Params>> => {
    const [{ default: Screen, onEnter }, kind] = await Promise.all([loadScreen(), loadKind()]);
    return {
      default: ({ params }) => <Screen kind={kind} params={params} />,
      onEnter: onEnter && ((entry) => onEnter(entry, kind)),
    };
  };
