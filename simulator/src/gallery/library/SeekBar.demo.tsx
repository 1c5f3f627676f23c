/*
 * Shows a range slider, a stepped slider and a floating draggable button. Prices and Sizes each
 * keep what their slider last reported and print it above, so the callback's effect can be seen.
 * Mark draws the handles of both sliders, and its style is shared with the draggable Shortcut. The
 * Draggable stands beside the pieces in Demo rather than inside one, because it floats over the
 * page.
 */
import { Draggable, SeekBar, StepSeekBar, Text, TouchableOpacity, View } from 'common-components';
import { useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

/**
 * The radius is half of the 40 point side, which makes a circle. Change the three numbers
 * together.
 */
const mark = {
  width: 40,
  height: 40,
  borderRadius: 20,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '$primary_color',
} as const;
const ground = { padding: 20, gap: 20, backgroundColor: '#FFFFFF' };
const Mark = ({ children }: { children: string | number }) => (
  <View style={mark}>
    <Text style={{ color: '$text_color_revert', fontSize: '$font_size_tag' }}>{children}</Text>
  </View>
);

/**
 * The state goes back into SeekBar as its start and end, so the bar and the text show the same
 * range. It begins at 20 – 80.
 */
function Prices() {
  const [range, setRange] = useState({ start: 20, end: 80 });
  return (
    <>
      <Text>{`${range.start} – ${range.end}`}</Text>
      <SeekBar
        {...range}
        toFixed={0}
        onChange={({ start, end }) => setRange({ start, end })}
        renderStartMark={value => <Mark>{value}</Mark>}
        renderEndMark={value => <Mark>{value}</Mark>}
      />
    </>
  );
}

const steps = ['小', '中', '大', '特大', '巨大'];

/**
 * The text joins position, index and item with spaces, and a prompt stands in its place until the
 * first change. Each instance has its own text, so the list of five steps and the list of one do
 * not affect each other.
 */
function Sizes({ of }: { of: string[] }) {
  const [heard, setHeard] = useState('');
  return (
    <>
      <Text>{heard || '拖动选择'}</Text>
      <StepSeekBar
        steps={of}
        onChange={({ item, index, position }) => setHeard(`${position} ${index} ${item}`)}
        renderStartMark={({ item }) => <Mark>{item}</Mark>}
        renderEndMark={({ item }) => <Mark>{item}</Mark>}
      />
    </>
  );
}

/**
 * A press toggles the width between 40 and 80. The wide style comes second in the array and so
 * overrides the width alone; height and radius stay, which turns the circle into a pill.
 */
function Shortcut({ position }: { position?: string }) {
  const [isWide, setWide] = useState(false);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[mark, isWide && { width: 80 }]}
      onPress={() => setWide(!isWide)}
    >
      <Text style={{ color: '$text_color_revert', fontSize: '$font_size_tag' }}>{position}</Text>
    </TouchableOpacity>
  );
}

const Demo = () => (
  <>
    <Piece name="SeekBar" style={ground}>
      <Prices />
    </Piece>
    <Piece name="StepSeekBar" about="five steps, and one" style={ground}>
      <Sizes of={steps} />
      <Sizes of={steps.slice(0, 1)} />
    </Piece>
    <Piece name="Draggable" about="floats over the page and springs to the nearer side">
      <Text>按住圆钮拖动，轻点展开</Text>
    </Piece>
    <Draggable edge={{ left: 12, right: 12 }} initialPosition={{ bottom: 320, horizontal: 'right' }}>
      <Shortcut />
    </Draggable>
  </>
);

export default {
  name: 'Draggable, SeekBar, StepSeekBar',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
