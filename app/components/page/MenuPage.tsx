import { router } from 'app/router/router';
import type { Target } from 'app/router/routes';
import { DashSection } from '../DashSection';
import { EditorFrame } from './EditorFrame';
import { PageContainer } from './PageContainer';

interface MenuPageProps {
  title: string;
  /** Why this user can't have what it leads to. */
  refusal?: string | false;
  entries: readonly (Target & { text: string })[];
  /** What they open adds nothing. */
  plain?: boolean;
}

/** A page that leads on to others. */
export const MenuPage = ({ title, refusal, entries, plain }: MenuPageProps) => (
  <EditorFrame title={title} refusal={refusal}>
    <PageContainer>
      {entries.map((entry) => (
        <DashSection key={entry.to} title={entry.text} plain={plain} onPress={() => router.open(entry)} />
      ))}
    </PageContainer>
  </EditorFrame>
);
