import { EmptyPage } from 'app/components/page/EmptyPage';
import { PageContainer } from 'app/components/page/PageContainer';
import { PageNavBar } from 'app/components/page/PageNavBar';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface EditorFrameProps {
  title: string;
  /** Why there is nothing to edit. */
  refusal?: string | false;
  children?: ReactNode;
}

export const NOT_EDITABLE = '该订单现在不能修改';

/** The page of an order's editor, or the reason why this user can't have it. */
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
