/*
 * Draws the home of the current store: its name, four sales figures and the menu. `onEnter` asks
 * for the figures, which reach `Figures` through the `currentStore` model and not through props.
 * The same function runs again when the app comes back to the foreground.
 */
import { wanText, yuan } from 'app/components/formatMoney';
import { useForeground } from 'app/components/page/useForeground';
import { WorkHome } from 'app/components/page/WorkHome';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { currentStore, currentStoreId } from '../currentStore';
import { StoreInfoPop } from '../parts/StoreInfoPop';
import { StoreMenu } from '../parts/StoreMenu';

export const onEnter = () => {
  // Without a current store there is nothing to ask for, and the figures stay as they are.
  const id = currentStoreId();
  if (id) dispatch(currentStore.getStoreStat(id));
};

/** The first tab of a store. */
export default function StoreDetail() {
  // With `needSkip` set, the header gets no label for switching stores.
  const { detail, needSkip } = useModel(currentStore);
  // The phone lay there over night: the figures are those of a new day.
  useForeground(onEnter);
  // A press on the header's icon goes back a screen, any other press sets this. The pop-up is
  // mounted only while it is true, so it starts afresh each time.
  const [infoShown, setInfoShown] = useState(false);
  return (
    <View style={styles.page}>
      <WorkHome
        name={detail.storeBasicDto.name}
        switchLabel={needSkip ? undefined : '切换门店'}
        onPress={(isIcon) => (isIcon ? router.pop() : setInfoShown(true))}
        figures={<Figures />}
      >
        <StoreMenu />
      </WorkHome>
      {infoShown && <StoreInfoPop onPress={() => setInfoShown(false)} />}
    </View>
  );
}

function Figures() {
  const { dailyCount, thisYearCount, lastMonthCount, monthlyCount } = useModel(
    currentStore,
    ({ stat }) => stat,
  );
  // Today's deals go through `yuan`; the three longer periods go through `wanText`, with their
  // unit 万, ten thousand, written here.
  return (
    <View style={styles.figures}>
      <Figure isMain label="今日成交" value={yuan(dailyCount)} />
      <Figure label="本年成交" value={`${wanText(thisYearCount)} 万`} />
      <Figure label="上月成交" value={`${wanText(lastMonthCount)} 万`} />
      <Figure label="本月成交" value={`${wanText(monthlyCount)} 万`} />
    </View>
  );
}

interface FigureProps {
  label: string;
  value: string;
  isMain?: boolean;
}

/**
 * Label and value are one text with a line break in it. The inner `Text` inherits the white colour
 * and overrides just size and weight.
 */
const Figure = ({ label, value, isMain }: FigureProps) => (
  <Text style={[styles.figure, isMain && styles.main]}>
    {`${label}\n`}
    <Text style={[styles.value, isMain && styles.mainValue]}>{value}</Text>
  </Text>
);

/**
 * The main figure fills a row of its own. The other three take 3 × 33.3% = 99.9% of the next one,
 * so a column gap would push the third onto another row.
 */
const styles = createStyles({
  page: { flex: 1 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  figure: { width: '33.3%', fontSize: 12, lineHeight: 18, color: theme.white },
  main: { width: '100%' },
  value: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  mainValue: { fontSize: 32, lineHeight: 40 },
});
