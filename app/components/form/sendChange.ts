import { isChanged } from 'app/components/record/isChanged';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import { unpacked } from 'framework/core/unpacked';
import { type OpenTries, openTries, UNSURE } from './openTries';

interface Changing<Draft, Reply> {
  send: (draft: Draft) => Promise<Reply>;
  /** What the record said when the form was opened. */
  opened?: object;
  /** What it says now, if it is found where it would be after that change; missing where nobody can look. */
  load?: (sent: Draft) => Promise<object | undefined>;
}

type Fields = Readonly<Record<string, unknown>>;

/** Records hold as JSON texts some of what is sent as it is. */
const plain = (value: unknown) =>
  typeof value === 'string' && value.startsWith('{') ? unpacked(value, {}) : value;

/** Whether the record has taken over something that was changed in what was sent. */
function isTaken(before: Fields, sent: Fields, now: Fields) {
  const differs = (record: Fields, field: string) =>
    isChanged({ value: plain(record[field]) }, { value: plain(sent[field]) }, 'value');
  return Object.keys(sent).some((field) => differs(before, field) && !differs(now, field));
}

/**
 * Sends changes of a record that is there. One that got no answer may take effect late, and would then overwrite what was
 * corrected meanwhile: the correction waits until the record shows it. Make one for each form that is opened.
 */
export function sendChange<Draft, Reply>(
  { send, opened, load }: Changing<Draft, Reply>,
  tries: OpenTries<{ draft: Draft }> = openTries(),
) {
  let before = (opened ?? {}) as Fields;

  async function find({ draft }: { draft: Draft }) {
    const now = (await load?.(draft)) as Fields | undefined;
    if (!now || !isTaken(before, draft as Fields, now)) return undefined;
    before = now;
    return true;
  }

  return async (draft: Draft): Promise<Reply> => {
    const out = tries.underWay();
    if (out.some((sent) => !isDeepEqual(sent.draft, draft))) {
      // Of several that are out, the record can't tell which one it shows.
      const canTell = load && out.length === 1;
      await tries.settle(
        canTell ? find : async () => UNSURE,
        '上次的修改可能仍在保存，之后会覆盖现在提交的内容',
      );
    }
    return tries.send({ draft }, () => send(draft));
  };
}
