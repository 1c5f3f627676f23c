import { homeBarHeight } from '@zv/app-theme';
import { ModalView } from '@zv/legacy-kit';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Answered } from '../Answered';
import { DropDownOption, type Option } from '../DropDownSelectList';
import { color } from '../theme/color';
import type { Asked } from '../useAnswer';
import { CloseButton } from './CloseButton';
import { SheetBar } from './SheetBar';

interface FrameProps {
  visible: boolean;
  maskClosable?: boolean;
  onClose: () => void;
  bar: ReactNode;
  children: ReactNode;
}

/** From the foot of the screen up to its middle at most; a short list stands there without a jump. */
function ListSheet({ visible, maskClosable = true, onClose, bar, children }: FrameProps) {
  const { height } = useWindowDimensions();
  return (
    <ModalView
      visible={visible}
      animationType="slide-up"
      maskClosable={maskClosable}
      onClose={onClose}
      wrapStyle={styles.foot}
      style={styles.sheet}
    >
      {bar}
      <ScrollView
        style={{ minHeight: 185, maxHeight: height / 2 }}
        contentContainerStyle={styles.content}
        bounces={false}
      >
        {children}
      </ScrollView>
    </ModalView>
  );
}

/** The same under a title, for entries of the owner's own look. */
export const TitledSheet = ({ title, ...frame }: Omit<FrameProps, 'bar'> & { title: string }) => (
  <ListSheet {...frame} bar={<TitleBar title={title} onClose={frame.onClose} />} />
);

interface Choices<Choice extends Option> {
  options: readonly Choice[];
  /** Where they come from a server: until they are there the sheet says that they are on their way or have failed. */
  asked?: Asked<unknown>;
}

interface ChoiceSheetProps<Choice extends Option>
  extends Choices<Choice>,
    Pick<FrameProps, 'visible' | 'maskClosable'> {
  title: string;
  chosen?: Option['id'];
  /** Of the chosen entry. */
  colour?: string;
  /** One tap chooses; the owner closes the sheet. */
  onChoose: (option: Choice) => void;
  onClose: () => void;
}

/** A list at the foot of the screen to choose one entry from. */
export const ChoiceSheet = <Choice extends Option>({
  options,
  asked,
  chosen,
  colour,
  onChoose,
  ...frame
}: ChoiceSheetProps<Choice>) => {
  const list = () =>
    options.map(option => (
      <DropDownOption
        key={option.id}
        name={option.name}
        isChecked={option.id === chosen}
        colour={colour}
        onPress={() => onChoose(option)}
      />
    ));
  return <TitledSheet {...frame}>{asked ? <Answered asked={asked}>{list}</Answered> : list()}</TitledSheet>;
};

interface ChoicesSheetProps<Choice extends Option> extends Choices<Choice> {
  visible: boolean;
  title?: string;
  chosen: readonly Option['id'][];
  /** False: another choice takes the place of the last one. */
  isMultiple?: boolean;
  onCancel: () => void;
  /** The choices in the order in which they were made. */
  onConfirm: (chosen: Choice[]) => void;
}

/** The same for one or several entries that count only after 确认. */
export function ChoicesSheet<Choice extends Option>(props: ChoicesSheetProps<Choice>) {
  const { visible, title, options, asked, chosen, isMultiple = true, onCancel, onConfirm } = props;
  const [ids, setIds] = useState(chosen);
  // Each opening begins with what its owner holds.
  useLayoutEffect(() => {
    if (visible) setIds(chosen);
  }, [visible]);

  function toggle(id: Option['id']) {
    if (!isMultiple) return setIds([id]);
    setIds(ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id]);
  }
  const confirm = () => onConfirm(ids.flatMap(id => options.find(option => option.id === id) ?? []));

  const list = () =>
    options.map(({ id, name }) => (
      <DropDownOption
        key={id}
        name={name}
        role={isMultiple ? 'checkbox' : 'radio'}
        isChecked={ids.includes(id)}
        onPress={() => toggle(id)}
      />
    ));
  return (
    <ListSheet
      visible={visible}
      onClose={onCancel}
      bar={<SheetBar title={title} confirmText="确认" onCancel={onCancel} onConfirm={confirm} />}
    >
      {asked ? <Answered asked={asked}>{list}</Answered> : list()}
    </ListSheet>
  );
}

const TitleBar = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.bar}>
    <Text style={styles.title} accessibilityRole="header">
      {title}
    </Text>
    <CloseButton onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  foot: { justifyContent: 'flex-end' },
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    paddingBottom: homeBarHeight,
    backgroundColor: '#FFFFFF',
  },
  content: { flexGrow: 1 },
  bar: { height: 52, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: '600', color: color.fontColor },
});
