/*
 * Gathers the library's small display components, one Piece for most of them, and exports them as
 * one entry. Plain ones get constant data straight from Demo. Those that need a ref or state have
 * a wrapper: Count restarts its animation through a ref, and Sheet holds whether its popup is
 * open. The watermark stands outside the pieces, as the last child of the page.
 */
import {
  Button,
  CommonIcon,
  CountUp,
  Device,
  LinearGradientView,
  PercentRing,
  Progress,
  RunningLamp,
  Stepper,
  SumacPopup,
  SumacPortalHost,
  Tag,
  Tags,
  TagText,
  Text,
  View,
  WaterMark,
  WordMix,
} from 'common-components';
import { useRef, useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

/**
 * Used by Tag, Tags and TagText alike. The first entry has a border colour and the second has
 * none, so both forms are seen wherever the whole list is drawn. Tag takes index 0, so the list
 * must not become empty.
 */
const tags = [
  { name: '新品', style: { bg_color: '#FDEBEA', border_color: '#FD615B', font_color: '#FD615B' } },
  { name: '冷链', style: { bg_color: '#E0EAFE', font_color: '#3072F6' } },
];
/**
 * Both lamps run through this list: one in a column 24 high, the other in a horizontal line that
 * is also given a width, the window's less 16 on either side.
 */
const notices = ['门店今日 18:00 截单', '冷链车辆请提前预约', '本周结算单已出'];
/**
 * The values add up to 150. The first Progress gets no total, while the absolute one gets a total
 * of 100, which the sum exceeds but no single value does. The third Progress has its own data, a
 * lone zero, to show the case without anything to divide.
 */
const bars = [
  { value: 20, style: { backgroundColor: '$crm_up_color' } },
  { value: 80, style: { backgroundColor: '$crm_tag_light_color1' } },
  { value: 50, style: { backgroundColor: '$primary_color' } },
] as const;

/**
 * The number runs by itself at first because of autoAnimating; the button runs it again.
 */
function Count() {
  // The type names just the one method used here. The ref is null until CountUp has mounted, hence
  // the optional call in the button's handler.
  const count = useRef<{ startAnimation: () => void }>(null);
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
      <CountUp
        ref={count}
        finalValue={1288.5}
        toFixed={2}
        loadOneTime={false}
        autoAnimating
        style={{ fontSize: '$font_size_bt' }}
      />
      <Button style={{ height: 36, paddingHorizontal: 16 }} onPress={() => count.current?.startAnimation()}>
        再来一次
      </Button>
    </View>
  );
}

/**
 * Must be rendered below a SumacPortalHost, which Demo places around it in a Piece 300 high.
 */
function Sheet() {
  // The popup's visibility is held here and passed down, so it closes when onClose sets this to
  // false. Without that handler the state would stay true.
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Button onPress={() => setVisible(true)}>打开</Button>
      <SumacPopup visible={visible} position="bottom" onClose={close}>
        <Text style={{ padding: 40, textAlign: 'center', backgroundColor: '#FFFFFF' }}>内容</Text>
      </SumacPopup>
    </>
  );
}

/**
 * Values with a $ are names of theme colours or sizes, and "$primary_color | 30%" adds an opacity
 * to one. LinearGradientView appears twice in one Piece with different colours, to show that one
 * gradient doesn't take over the other's. WordMix gets its picture as a ready element in imgDom,
 * between two texts. Stepper is drawn once outside InThemes and once inside, where its input
 * colour is overridden.
 */
const Demo = () => (
  <>
    <Piece name="RunningLamp" about="one at a time; in one line" style={{ gap: 8 }}>
      <RunningLamp data={notices} height={24} />
      <RunningLamp horizontal data={notices} height={24} width={Device.DEVICE_WIDTH - 32} />
    </Piece>
    <Piece name="CountUp">
      <Count />
    </Piece>
    <Piece name="Progress" about="side by side; over each other; nothing but zeros" style={{ gap: 8 }}>
      <Progress data={bars} />
      <Progress data={bars} absolute total={100} />
      <Progress data={[{ value: 0, style: { backgroundColor: 'red' } }]} />
    </Piece>
    <Piece name="PercentRing" about="a quarter">
      <InThemes>
        <View style={{ backgroundColor: '$container_bg_color' }}>
          <PercentRing percent={0.25}>
            <Text style={{ color: '$text_color' }}>25%</Text>
          </PercentRing>
        </View>
      </InThemes>
    </Piece>
    <Piece name="Tag" about="by itself" style={{ alignItems: 'flex-start' }}>
      <Tag data={tags[0]!} textStyle={{ fontSize: 10 }} />
    </Piece>
    <Piece name="Tags">
      <Tags data={tags} />
    </Piece>
    <Piece name="TagText" about="begins after its tags">
      <TagText tags={tags} lineHeight={20}>
        云南高山西兰花，单颗约五百克，带冰袋发货，每日凌晨采摘后直送中心仓
      </TagText>
    </Piece>
    <Piece name="WordMix" about="text and pictures in one line">
      <WordMix
        data={[
          { wordType: 'text', content: '得分' },
          {
            wordType: 'image',
            imgUrl: 'star',
            imgDom: <CommonIcon name="ic_recommend" size={14} color="$waiting_color" />,
          },
          { wordType: 'text', content: '4.8', textStyle: { color: '$waiting_color' } },
        ]}
      />
    </Piece>
    <Piece name="LinearGradientView" about="each in its own colours" style={{ gap: 8 }}>
      <LinearGradientView
        startColor="$primary_color"
        stopColor="$primary_color | 30%"
        style={{ height: 40 }}
      />
      <LinearGradientView
        startColor="#FD615B"
        stopColor="$waiting_color"
        x2="100%"
        y2="0%"
        style={{ height: 40 }}
      />
    </Piece>
    <Piece name="Stepper" about="without a theme, and in each" style={{ gap: 8 }}>
      <Stepper value={3} />
      <InThemes>
        <Stepper value={3} styles={{ input: { color: '$primary_color' } }} />
      </InThemes>
    </Piece>
    <Piece name="SumacPopup" about="in a SumacPortalHost of its own" style={{ height: 300 }}>
      <SumacPortalHost>
        <Sheet />
      </SumacPortalHost>
    </Piece>
    <WaterMark open opacity={0.06} renderItem={() => <Text style={{ margin: 30 }}>供应商</Text>} />
  </>
);

/**
 * The names are listed by hand, so a component added to Demo has to be added here too.
 */
export default {
  name: 'CountUp, LinearGradientView, PercentRing, Progress, RunningLamp, Stepper, SumacPopup, SumacPortalHost, Tag, TagText, Tags, WaterMark, WordMix',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
