/*
 * Puts the account's name and its menu groups into the common work home. Each section decides for
 * itself what it shows of its group. Switching accounts pops this screen, so it leads to whichever
 * screen lies beneath.
 */
import { WorkHome } from 'app/components/page/WorkHome';
import { router } from 'app/router/router';
import type { ReactNode } from 'react';
import type { WorkbenchGroup } from '../groups';
import { type TileContext, WorkbenchSection } from './WorkbenchSection';

interface WorkbenchPageProps {
  dealerName?: string;
  groups: readonly WorkbenchGroup[];
  context: TileContext;
  /** Stands under the date. */
  children?: ReactNode;
}

/** The first tab of a dealer account. */
export const WorkbenchPage = ({ dealerName, groups, context, children }: WorkbenchPageProps) => (
  <WorkHome name={dealerName} switchLabel="切换户头" onPress={() => router.pop()} figures={children}>
    {groups.map((group) => (
      <WorkbenchSection key={group.title} group={group} context={context} />
    ))}
  </WorkHome>
);
