/*
 * Shows one campaign as a list card with its title, state and days. It holds no state of its own:
 * the status alone decides the colour of the state text and, together with `onPassBack`, whether
 * there is a button below.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { dayOf } from 'framework/core/day';
import { Button } from 'framework/ui-kit/Button';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text } from 'react-native';
import type { Campaign } from '../campaignService';
import { RUNNING, stateText } from '../campaigns';

interface CampaignCardProps {
  campaign: Campaign;
  onPress?: () => void;
  /** Offered while the campaign runs. */
  onPassBack?: () => void;
}

/** A campaign, how it stands and when it runs. */
export function CampaignCard({ campaign, onPress, onPassBack }: CampaignCardProps) {
  // Only an undefined title falls back to the empty text. A day that `dayOf` can't give shows as
  // "-", so the range keeps its shape.
  const { activityTitle = '', actStart, actEnd, status } = campaign;
  // Any other status leaves the footer false, even when a handler was passed.
  const isRunning = status === RUNNING;
  return (
    <ListCard
      title={activityTitle}
      extra={<Text style={[styles.state, isRunning && styles.running]}>{`● ${stateText(status)}`}</Text>}
      onPress={onPress}
      footer={
        isRunning &&
        onPassBack && (
          <Button type="default" size="small" onPress={onPassBack}>
            回传
          </Button>
        )
      }
    >
      <Text style={styles.days}>{`${dayOf(actStart) ?? '-'} ~ ${dayOf(actEnd) ?? '-'}`}</Text>
    </ListCard>
  );
}

const styles = createStyles({
  state: { fontSize: 12, lineHeight: 18, color: theme.gray },
  running: { color: theme.green },
  days: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
});
