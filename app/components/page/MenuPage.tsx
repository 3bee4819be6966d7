import { router } from 'app/router/router';
import type { RouteName } from 'app/router/routes';
import { DashSection } from '../DashSection';
import { EditorFrame } from './EditorFrame';
import { PageContainer } from './PageContainer';

interface MenuPageProps {
  title: string;
  /** Why this user can't have what it leads to. */
  refusal?: string | false;
  /** Each opens a screen that takes no parameters. */
  entries: readonly { text: string; to: RouteName }[];
  /** What they open adds nothing. */
  plain?: boolean;
}

/** A page that leads on to others. */
export const MenuPage = ({ title, refusal, entries, plain }: MenuPageProps) => (
  <EditorFrame title={title} refusal={refusal}>
    <PageContainer>
      {entries.map(({ text, to }) => (
        <DashSection key={to} title={text} plain={plain} onPress={() => router.open(to)} />
      ))}
    </PageContainer>
  </EditorFrame>
);
