import { SectionCard } from 'app/components/record/SectionCard';
import { Timeline } from 'app/components/record/Timeline';
import { router } from 'app/router/router';
import { momentOf } from 'framework/core/day';
import { phrase } from 'framework/core/phrase';
import { Button } from 'framework/ui-kit/Button';
import type { OrderLogEntry } from '../orderTypes';

/** Who changed the order and when; each change can be opened. */
export const ChangeLogSection = ({ logList }: { logList: readonly OrderLogEntry[] }) => (
  <SectionCard label="改单记录">
    <Timeline
      entries={logList.map(({ id, updatedAt, creatorName }) => ({
        key: id,
        lines: [phrase`修改时间：${momentOf(updatedAt)}`, phrase`修改人：${creatorName}`],
        right: (
          <Button type="ghost" size="small" onPress={() => router.push('OrderLog', { logId: id })}>
            查看详情
          </Button>
        ),
      }))}
    />
  </SectionCard>
);
