/*
 * Chooses between two ends of a failed load: a plain page with the reason when there is one, or
 * else a card that loads again. The choice is made before `Retry` mounts, so a refused page never
 * subscribes through `useReturn` and doesn't ask again when the user comes back. An empty
 * `refusal` counts as none.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text, View } from 'react-native';
import { EmptyPage } from './EmptyPage';
import { useReturn } from './useReturn';

interface LoadFailedProps {
  /** Why it can't be had: then there is nothing to try again. */
  refusal?: string;
  /**
   * Runs on a press, on a return to the screen, and on a late change while the screen has focus,
   * so it must bear being called repeatedly.
   */
  onRetry: () => void;
}

/** Stands in place of what did not arrive; a press asks for it again, and so does the user's return to the screen. */
export const LoadFailed = ({ refusal, ...retry }: LoadFailedProps) =>
  refusal ? <EmptyPage text={refusal} /> : <Retry {...retry} />;

/**
 * `placed` holds whatever else a parent puts on the element at run time, such as the `onLayout`
 * that a list adds to its empty component. It is spread first, so the role, label, press handler
 * and style set here win over it.
 */
const Retry = ({ onRetry, ...placed }: Pick<LoadFailedProps, 'onRetry'>) => {
  // Does nothing on the first mount: the screen has to lose focus and regain it before this counts
  // as a return.
  useReturn(onRetry);
  // The whole card takes the press. The button inside is a plain view that only shows the pressed
  // state.
  return (
    <Pressable
      {...placed}
      accessibilityRole="button"
      accessibilityLabel="加载失败，点击重试"
      onPress={onRetry}
      style={styles.page}
    >
      {({ pressed }) => (
        <>
          <Svg type="korlo_info" size={40} color={theme.orange} />
          <Text style={styles.title}>加载失败</Text>
          <Text style={styles.text}>请稍后重试</Text>
          <View style={[styles.button, pressed && styles.pressed]}>
            <Text style={styles.retry}>重试</Text>
          </View>
        </>
      )}
    </Pressable>
  );
};

const styles = createStyles({
  page: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    marginBottom: theme.margin,
    paddingVertical: 56,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  title: { marginTop: 4, fontSize: 16, lineHeight: 22, color: theme.dark },
  text: { fontSize: 14, lineHeight: 20, color: theme.gray },
  button: {
    minWidth: 120,
    minHeight: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 8,
    borderRadius: theme.radius,
    borderWidth: 1,
    borderColor: theme.brand_primary,
  },
  pressed: { opacity: 0.75 },
  retry: { fontSize: 16, lineHeight: 22, color: theme.brown },
});
