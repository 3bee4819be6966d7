import { Button } from 'framework/ui-kit/Button';
import { createStyles } from 'framework/ui-kit/styles';
import { FootBar } from './DetailPage';

interface FootButtonProps {
  disabled?: boolean;
  onPress: () => void;
  children: string;
}

/** The one button at a page's foot, as wide as the page. */
export const FootButton = (button: FootButtonProps) => (
  <FootBar>
    <Button style={styles.button} {...button} />
  </FootBar>
);

const styles = createStyles({ button: { flex: 1 } });
