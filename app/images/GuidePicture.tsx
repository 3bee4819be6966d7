/*
 * Shows one page of an introduction: a phone drawn in SVG with a page component on its screen,
 * above a title, a text, progress dots and a hint. Role and step pick one entry of a table, which
 * supplies both words and drawing. No state is kept and no tap is handled here, so the parent has
 * to move the step on.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { Text, View } from 'react-native';
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { CustomerPage, OrderPage, TargetPage } from './guide/clerkPages';
import { FiguresPage, MenuPage, StoresPage } from './guide/ownerPages';
import { paint } from './paint';

/**
 * Listed in the order of the steps. Each role needs three entries, because the step type, the dots
 * and the last hint count to 3.
 */
const guides = {
  owner: [
    { title: '所有门店，一目了然', text: '今日和本月的成交，一打开就能看到', Page: StoresPage },
    { title: '店里的事，一处办完', text: '订单、客户、店员和目标都在工作台', Page: MenuPage },
    { title: '业绩走势，心中有数', text: '按品类和时间查看每家店的数据', Page: FiguresPage },
  ],
  clerk: [
    { title: '意向客户，及时跟进', text: '记下客户的需要，不错过每次商机', Page: CustomerPage },
    { title: '现场开单，又快又准', text: '选好商品和优惠，订单马上生成', Page: OrderPage },
    { title: '我的目标，每天更近', text: '完成了多少、还差多少，随时查看', Page: TargetPage },
  ],
};

interface GuidePictureProps {
  role: keyof typeof guides;
  step: 1 | 2 | 3;
}

/** One page of the first-use guide; it fills the screen. */
export function GuidePicture({ role, step }: GuidePictureProps) {
  // Steps count from 1, the array from 0: step 3 reads index 2.
  const { title, text, Page } = guides[role][step - 1]!;
  // Each Page draws from its own 0,0, which the group moves to 70,22, the corner of the phone's
  // screen; that leaves it 160 by 356 units.
  return (
    <View style={styles.page}>
      <View style={styles.picture}>
        <Svg width="100%" height="100%" viewBox="0 0 300 400" aria-hidden>
          <Circle cx={150} cy={196} r={142} fill={paint.shade} />
          <Ellipse cx={150} cy={390} rx={104} ry={7} fill={paint.sand} opacity={0.7} />
          <Rect x={62} y={14} width={176} height={372} rx={24} fill={paint.ink} />
          <Rect x={70} y={22} width={160} height={356} rx={17} fill="#F4F2EE" />
          <Path d="M70 112V39a17 17 0 0 1 17-17h126a17 17 0 0 1 17 17v73z" fill={paint.gold} />
          <G transform="translate(70 22)">
            <Page />
          </G>
        </Svg>
      </View>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
      <View style={styles.dots}>
        {[1, 2, 3].map((dot) => (
          <View key={dot} style={[styles.dot, dot === step && styles.current]} />
        ))}
      </View>
      <Text style={styles.hint}>{step === 3 ? '轻点屏幕，开始使用' : '轻点屏幕继续'}</Text>
    </View>
  );
}

/**
 * The picture takes the height that the texts leave. In the dots' style array `current` comes
 * after `dot`, so its width of 20 replaces 8.
 */
const styles = createStyles({
  page: {
    flex: 1,
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingVertical: 40,
    backgroundColor: paint.wall,
  },
  picture: { flex: 1, alignSelf: 'stretch', marginBottom: 28 },
  title: { fontSize: 24, lineHeight: 32, fontWeight: 'bold', color: paint.ink, textAlign: 'center' },
  text: { marginTop: 8, fontSize: 14, lineHeight: 20, color: '#7A6A52', textAlign: 'center' },
  dots: { flexDirection: 'row', gap: 8, marginTop: 24 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: paint.sand },
  current: { width: 20, backgroundColor: paint.gold },
  hint: { marginTop: 16, fontSize: 12, lineHeight: 18, color: '#8C7A5E' },
});
