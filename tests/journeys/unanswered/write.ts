import type { Locator, Page } from '@playwright/test';
import type { Prepared } from 'backend/practice';
import type { State } from 'backend/state';
import type { Practice } from '../app';

/** A kind of save, whose answer may get lost. */
export interface Write {
  kind: string;
  /** Who saves. */
  phone: string;
  /** From the screen after the sign-in to the list where the form is opened. */
  start(page: Page): Promise<void>;
  /** Opens the form and fills it in. Rounds fill in the same wherever the backend takes it twice. */
  fill(page: Page, round: number, practice: Practice): Promise<void>;
  /** Missing for a change that is made or not. */
  correct?(page: Page): Promise<void>;
  /** The save stands in a dialog, which is opened anew for the next try; the page stays. */
  reopen?(page: Page): Promise<void>;
  /** The button that saves, or its name. */
  save: string | ((page: Page) => Locator);
  call: Pick<Prepared, 'method' | 'path'>;
  /** What the user reads when it is done. */
  done: string;
  /** What the user reads when the page finds out by itself that it was done. */
  found?: string;
  /** Nothing can be corrected, but the next try waits for the one that is still on its way. */
  isOnce?: boolean;
  /** What the user reads in place of that when what was saved can't be corrected any more. */
  stands?: string;
  /** All records of this kind, each as a text that holds what was filled in. */
  held(state: State): string[];
  /** Found in the text of a record: as it was filled in, and as it was corrected. */
  filled: string;
  corrected?: string;
}
