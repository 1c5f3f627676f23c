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

/**
 * A sheet of at most half the screen's height. Its minimum height keeps it from jumping when a short list
 * loads.
 */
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

/** A sheet with a title, for entries that the caller draws. */
export const TitledSheet = ({ title, ...frame }: Omit<FrameProps, 'bar'> & { title: string }) => (
  <ListSheet {...frame} bar={<TitleBar title={title} onClose={frame.onClose} />} />
);

interface Choices<Choice extends Option> {
  options: readonly Choice[];
  /** The request that loads the options. Until its answer comes, the sheet shows a spinner or the failure. */
  asked?: Asked<unknown>;
}

interface ChoiceSheetProps<Choice extends Option>
  extends Choices<Choice>,
    Pick<FrameProps, 'visible' | 'maskClosable'> {
  title: string;
  chosen?: Option['id'];
  /** The colour of the chosen entry. */
  colour?: string;
  /** Called when an entry is tapped. The caller closes the sheet. */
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
  /** False: a new choice replaces the last one. */
  isMultiple?: boolean;
  onCancel: () => void;
  /** The choices in the order in which they were made. */
  onConfirm: (chosen: Choice[]) => void;
}

/** A sheet to choose one or several entries. The choice counts only after 确认. */
export function ChoicesSheet<Choice extends Option>(props: ChoicesSheetProps<Choice>) {
  const { visible, title, options, asked, chosen, isMultiple = true, onCancel, onConfirm } = props;
  const [ids, setIds] = useState(chosen);
  // Starts with the caller's choice each time it opens.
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
