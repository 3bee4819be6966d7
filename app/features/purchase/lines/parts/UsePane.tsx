/*
 * Loads the uses of the opened account and lets the user turn a wheel to one of them, which goes
 * back as code and description. Until they are loaded a spinner or a failure with a retry stands
 * in the wheel's place, at the same height, and OK merely closes the pane.
 */
import { LoadFailed } from 'app/components/page/LoadFailed';
import { PickerPane } from 'app/components/pickers/PickerPane';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { PickerView } from 'framework/ui-kit/PickerView';
import { shownOptions } from 'framework/ui-kit/pickerColumns';
import { WHEEL_HEIGHT } from 'framework/ui-kit/Wheel';
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { labelOfUse } from '../lineSheet';
import { lineUses } from '../lineUses';
import type { LineTerms } from '../purchaseLine';

interface UsePaneProps {
  chosen?: string | null;
  onClose: () => void;
  onOk: (use: LineTerms) => void;
}

/** The wheel with what goods can be for. It takes the place of a sheet's content. */
export function UsePane({ chosen, onClose, onOk }: UsePaneProps) {
  const { record: uses, failed, refusal, reload } = useRecord(() => dispatch(lineUses.getUse()));
  // Undefined until the wheel is turned, and until then `chosen` holds.
  const [turned, setTurned] = useState<string>();
  const columns = [
    (uses ?? []).map(({ abrvw: useWay, abrvwt: useWayDesc }) => ({
      value: useWay,
      label: labelOfUse({ useWay, useWayDesc }),
    })),
  ];
  const value = [turned ?? chosen];
  const confirm = () => {
    // `value` can be undefined or name a use that isn't on the list, so the option is taken from
    // what `shownOptions` gives. With an empty list both parts go back undefined.
    const shown = shownOptions(columns, 1, value)[0]?.value;
    const use = uses?.find(({ abrvw }) => abrvw === shown);
    onOk({ useWay: use?.abrvw, useWayDesc: use?.abrvwt });
  };
  return (
    <PickerPane title="请选择用途" onClose={onClose} onOk={uses ? confirm : onClose}>
      {uses ? (
        <PickerView columns={columns} value={value} onChange={([next]) => setTurned(next)} />
      ) : (
        <View style={{ height: WHEEL_HEIGHT, justifyContent: 'center' }}>
          {failed ? <LoadFailed refusal={refusal} onRetry={reload} /> : <ActivityIndicator />}
        </View>
      )}
    </PickerPane>
  );
}
