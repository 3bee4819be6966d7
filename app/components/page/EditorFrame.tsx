import type { ReactNode } from 'react';
import { View } from 'react-native';
import { EmptyPage } from './EmptyPage';
import { PageContainer } from './PageContainer';
import { PageNavBar } from './PageNavBar';

interface EditorFrameProps {
  title: string;
  /** Why there is nothing to edit. */
  refusal?: string | false;
  children?: ReactNode;
}

/** The page of an editor, or the reason why this user can't have it. */
export const EditorFrame = ({ title, refusal, children }: EditorFrameProps) => (
  <View style={{ flex: 1 }}>
    <PageNavBar>{title}</PageNavBar>
    {refusal ? (
      <PageContainer>
        <EmptyPage text={refusal} />
      </PageContainer>
    ) : (
      children
    )}
  </View>
);
