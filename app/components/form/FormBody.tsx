import { Form, type FormInstance } from 'framework/ui-kit/Form';
import { FlatList, measureInScroll, ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useCallback, useRef } from 'react';
import { type FlatListProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { useHeldGuard, useLeaveGuard } from './useLeaveGuard';

interface FormBodyProps<Values extends object, Row> {
  form: FormInstance<Values>;
  isSaving?: boolean;
  /** Nothing can be filled in for now. */
  isFixed?: boolean;
  /** All that the user fills in besides the form's texts: leaving the form asks once something of it has changed. */
  held?: unknown;
  style?: StyleProp<ViewStyle>;
  /** The sections. */
  children: ReactNode;
  /** Below the sections: so many rows that they are drawn as the user scrolls. */
  rows?: Pick<FlatListProps<Row>, 'data' | 'renderItem' | 'keyExtractor'>;
  /** Below the rows. */
  footer?: ReactNode;
}

/** Above the row that the user is taken to. */
const MARGIN = 60;

/** A form that scrolls between its page's header and foot. */
export function FormBody<Values extends object, Row>({
  form,
  isSaving,
  isFixed = isSaving,
  held,
  style,
  children,
  rows,
  footer,
}: FormBodyProps<Values, Row>) {
  useLeaveGuard(() => !isSaving && form.isFilled());
  useHeldGuard(held, isSaving);

  const page = useRef<ScrollView>(null);
  const list = useRef<FlatList<Row>>(null);
  const scrollTo = useCallback((row: View) => {
    measureInScroll(list.current ?? page.current, row, ({ y }) => {
      const offset = Math.max(0, y - MARGIN);
      page.current?.scrollTo({ y: offset });
      list.current?.scrollToOffset({ offset });
    });
  }, []);
  const scrolling = {
    showsVerticalScrollIndicator: false,
    contentContainerStyle: [styles.body, style],
  };
  return (
    <Form form={form} style={[styles.page, isFixed && styles.fixed]} scrollTo={scrollTo}>
      {rows ? (
        <FlatList
          ref={list}
          {...scrolling}
          {...rows}
          // Rows are tall: a few fill the window, and the others come as the user scrolls.
          initialNumToRender={5}
          maxToRenderPerBatch={2}
          windowSize={7}
          ListHeaderComponent={<View>{children}</View>}
          ListFooterComponent={<View>{footer}</View>}
        />
      ) : (
        <ScrollView ref={page} {...scrolling}>
          {children}
        </ScrollView>
      )}
    </Form>
  );
}

const styles = createStyles({
  page: { flex: 1 },
  // What would be typed now is no longer part of what is sent.
  fixed: { pointerEvents: 'none' },
  body: { paddingTop: 4, paddingHorizontal: theme.padding },
});
