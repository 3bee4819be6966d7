import { IconButton } from 'framework/ui-kit/IconButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ComponentProps } from 'react';

/** An icon to press at the right end of a header, in line with the page's content. */
export const HeaderIcon = (props: Omit<ComponentProps<typeof IconButton>, 'style'>) => (
  <IconButton {...props} style={styles.atEdge} />
);

const styles = createStyles({ atEdge: { marginRight: -theme.padding } });
