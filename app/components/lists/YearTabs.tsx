import { thisYear } from 'framework/core/thisYear';
import { useState } from 'react';
import { ModelPopupDatePicker } from '../pickers/ModelPopupDatePicker';
import { ScrollTabs, type ScrollTabsProps } from './ScrollTabs';

const YEAR_TAB = 3;
const FIRST_YEAR = '2019';

interface YearTabsProps extends Omit<ScrollTabsProps, 'onChange'> {
  /** With the year when it was chosen in the last tab's picker. */
  onChange: (index: number, year?: number) => void;
}

/** Three tabs and a fourth that reads a year and lets the user choose another. */
export function YearTabs({ tabs, onChange, ...look }: YearTabsProps) {
  const [year = thisYear(), setYear] = useState<number>();
  const [choosing, setChoosing] = useState(false);

  return (
    <>
      <ScrollTabs
        {...look}
        tabs={[...tabs.slice(0, YEAR_TAB), { title: `${year}年` }]}
        onChange={(index) => (index === YEAR_TAB ? setChoosing(true) : onChange(index))}
      />
      <ModelPopupDatePicker
        visible={choosing}
        dateMode="year"
        defaultValue={String(year)}
        minDate={FIRST_YEAR}
        maxDate={String(thisYear())}
        onClose={() => setChoosing(false)}
        onOk={(date) => {
          setChoosing(false);
          setYear(Number(date));
          onChange(YEAR_TAB, Number(date));
        }}
      />
    </>
  );
}
