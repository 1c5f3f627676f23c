/*
 * Renders the step components of both releases directly rather than through a shared wrapper,
 * because the older one takes an array of step objects while the newer one takes child elements.
 * The two groups carry the test IDs release-older and release-newer, and each group varies the
 * active step and the layout. Nothing here holds state, so the active positions are fixed.
 */
import { Steps as OlderSteps, type StepItem } from '@zvrn/sumac';
import { Step, Steps } from '@zvrn/sumac/newer';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

/**
 * Each entry exercises a different shape of step: a plain string datetime, a datetime object with
 * a position, a rendered action and a dot.
 */
const process: StepItem[] = [
  { title: '提交报价', description: '白菜 2.50 元/斤', datetime: '2024-05-06,10:20' },
  { title: '平台审核', description: '已通过', datetime: { value: '2024-05-07,09:00', position: 'right' } },
  { title: '签约', action: () => <Text style={{ color: '#1890FF' }}>查看合同</Text> },
  { title: '供货', dot: true },
];

/**
 * Entry 1 keeps its own datetime on the right, and the others get one on the left: index 0 gives
 * 05-06, 2 gives 05-08 and 3 gives 05-09. The literal zero before the day only suits indexes up to
 * 3.
 */
const dated: StepItem[] = process.map((step, index) =>
  index === 1 ? step : { ...step, datetime: { value: `05-0${index + 6},10:20`, position: 'left' } },
);

/**
 * The names double as React keys, so they must stay distinct.
 */
const names = ['提交', '审核', '签约', '供货'];
const label = { fontSize: 12, color: '#8C8C8C' };

const Demo = () => (
  <View style={{ marginHorizontal: -16, gap: 16, paddingVertical: 16, backgroundColor: '#FFFFFF' }}>
    <View testID="release-older" style={{ gap: 16 }}>
      <Text style={label}>older</Text>
      <OlderSteps steps={process} active={2} />
      <OlderSteps steps={dated} active={3} />
      <OlderSteps steps={process} active={3} direction="horizontal" />
    </View>
    <View testID="release-newer" style={{ gap: 24 }}>
      <Text style={label}>newer</Text>
      <View testID="numbered">
        <Steps active={1}>
          {names.map((name, index) => (
            <Step key={name} title={name} subTitle="说明" text={index + 1} />
          ))}
        </Steps>
      </View>
      <Steps active={2}>
        {names.map(name => (
          <Step key={name} title={name} />
        ))}
      </Steps>
      <Steps active={1} layoutType="left">
        {names.slice(0, 3).map(name => (
          <Step key={name} title={name} activeIcon="icon_right_outlined" />
        ))}
      </Steps>
      <View testID="column">
        <Steps active={1} direction="vertical">
          {names.map((name, index) => (
            <Step
              key={name}
              title={name}
              subTitle="说明文字"
              text={index < 2 ? index + 1 : undefined}
              leftSlot={<Text>{index === 2 ? '05-06 10:20' : '05-06'}</Text>}
              rightSlot={index === 1 ? <Text style={{ color: '#15BB5C' }}>去处理</Text> : undefined}
            />
          ))}
        </Steps>
      </View>
    </View>
  </View>
);

export default { name: 'Steps, Step', kit: 'sumac', Demo } satisfies GalleryEntry;
