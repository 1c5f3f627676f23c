/*
 * Opens the supplier app's dialogs, sheets and toasts from buttons, one piece for each. They are
 * driven in three ways: showModal and the toasts are plain calls, AlertModal and
 * DropDownSelectList are opened through refs, and the rest follow the name held in `open`. Closing
 * one of the latter puts the empty string back. Typed text and chosen entries live in Demo too, so
 * they outlast the closing and are shared between pieces.
 */
import { loadingToast, shortToast } from '@zv/toasts';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { Button } from '../../../../apps/supplier/src/ui/Button';
import {
  DropDownSelectList,
  type DropDownSelectListHandle,
} from '../../../../apps/supplier/src/ui/DropDownSelectList';
import { GoodsStandardModal } from '../../../../apps/supplier/src/ui/goods/GoodsStandardModal';
import { AlertModal, type AlertModalHandle } from '../../../../apps/supplier/src/ui/overlays/AlertModal';
import { ChoiceSheet, ChoicesSheet } from '../../../../apps/supplier/src/ui/overlays/ChoiceSheet';
import { CloseButton } from '../../../../apps/supplier/src/ui/overlays/CloseButton';
import { EntryBox } from '../../../../apps/supplier/src/ui/overlays/EntryBox';
import { EntrySheet } from '../../../../apps/supplier/src/ui/overlays/EntrySheet';
import { Overlay } from '../../../../apps/supplier/src/ui/overlays/Overlay';
import { SheetBar } from '../../../../apps/supplier/src/ui/overlays/SheetBar';
import { showModal } from '../../../../apps/supplier/src/ui/overlays/showModal';
import { TextPanel } from '../../../../apps/supplier/src/ui/overlays/TextPanel';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { useSampleSession } from '../sampleSession';

/**
 * The ids are the positions in the list, so 全部账单 gets 0 and 退货账单 gets 3.
 */
const types = ['全部账单', '普通账单', '调整账单', '退货账单'].map((name, id) => ({ id, name }));

/**
 * What Opened needs: the caption passed on to Piece, and the action of its button.
 */
interface PieceProps {
  name: string;
  about?: string;
  onOpen: () => void;
  /**
   * The overlay itself, where it has to be mounted to be opened. Left out for showModal and the
   * toasts, which are opened by a call alone.
   */
  children?: ReactNode;
}

/**
 * A Piece with a button to open what it shows. The children stay rendered below the button whether
 * or not they are open; they decide themselves what is visible.
 */
const Opened = ({ name, about, onOpen, children }: PieceProps) => (
  <Piece name={name} about={about}>
    <Button title="打开" style={styles.open} containerStyle={styles.button} onPress={onOpen} />
    {children}
  </Piece>
);

function Demo() {
  // Name of the piece that is open, or '' for none. As it is a single string, two of these
  // overlays can't be open together. The string set in onOpen must equal the one compared in
  // visible, or the tap shows nothing.
  const [open, setOpen] = useState('');
  // Shared by EntrySheet and EntryBox through `entry`: words typed in one are there when the other
  // opens. While it is empty, EntrySheet is disabled.
  const [text, setText] = useState('');
  // Ids chosen in both choice sheets, starting with 1, 普通账单. ChoicesSheet reads the whole array,
  // ChoiceSheet just its first id: after confirming 2 and 3 in the former, the latter marks 2. An
  // empty array gives it undefined.
  const [chosen, setChosen] = useState<(number | string)[]>([1]);
  const notice = useRef<AlertModalHandle>(null);
  const list = useRef<DropDownSelectListHandle>(null);
  // GoodsStandardModal waits for the sample session; a tap before that leaves `open` as it is.
  // Unlike the other overlays it is rendered only while open, so each opening mounts it afresh
  // with its skuId.
  const isReady = useSampleSession();
  // Serves cancelling and confirming alike. It leaves text and chosen untouched, so an edit in
  // `entry` stays even when the sheet is cancelled.
  const close = () => setOpen('');
  // One element placed in two overlays. React makes a separate input for each place, but both show
  // the same text. autoFocus puts the cursor there as the input mounts.
  const entry = (
    <TextInput style={styles.field} placeholder="请输入" autoFocus value={text} onChangeText={setText} />
  );
  // The loading toast is tied to a promise that resolves after 1500 ms, in place of real work;
  // `void` marks that its result is dropped on purpose.
  return (
    <>
      <Opened
        name="showModal"
        about="a dialog in one call"
        onOpen={() =>
          showModal({
            title: '供应商承诺书',
            content: '本人承诺按时送货。',
            btns: [{ text: '取消' }, { text: '同意', active: true, onPress: () => shortToast('已同意') }],
          })
        }
      />
      <Opened
        name="AlertModal"
        about="a notice with one button"
        onOpen={() => notice.current?.showModal('温馨提示', '请在到期前更新食品经营许可证。')}
      >
        <AlertModal ref={notice} />
      </Opened>
      <Opened name="EntrySheet" about="to type on, above the keyboard" onOpen={() => setOpen('EntrySheet')}>
        <EntrySheet
          visible={open === 'EntrySheet'}
          title="异议内容"
          confirmText="提交"
          disabled={!text}
          onCancel={close}
          onConfirm={close}
        >
          {entry}
        </EntrySheet>
      </Opened>
      <Opened name="TextPanel" about="one text that counts itself" onOpen={() => setOpen('TextPanel')}>
        <TextPanel
          visible={open === 'TextPanel'}
          longest={50}
          placeholder="输入异议内容,最多50个字"
          onCancel={close}
          onConfirm={close}
        />
      </Opened>
      <Piece name="SheetBar" about="on top of a sheet">
        <SheetBar title="异议内容" confirmText="提交" onCancel={close} onConfirm={close} />
      </Piece>
      <Opened name="EntryBox" about="one figure or code" onOpen={() => setOpen('EntryBox')}>
        <EntryBox visible={open === 'EntryBox'} title="到货量确认" onClose={close} onConfirm={close}>
          <View style={styles.entry}>{entry}</View>
        </EntryBox>
      </Opened>
      <Opened name="ChoiceSheet" about="one entry, at a tap" onOpen={() => setOpen('ChoiceSheet')}>
        <ChoiceSheet
          visible={open === 'ChoiceSheet'}
          title="选择账单"
          options={types}
          chosen={chosen[0]}
          onClose={close}
          onChoose={({ id }) => {
            // Replaces the whole array, so one tap here also drops the further ids picked in
            // ChoicesSheet.
            setChosen([id]);
            close();
          }}
        />
      </Opened>
      <Opened name="ChoicesSheet" about="several, after 确认" onOpen={() => setOpen('ChoicesSheet')}>
        <ChoicesSheet
          visible={open === 'ChoicesSheet'}
          title="选择账单"
          options={types}
          chosen={chosen}
          onCancel={close}
          onConfirm={choices => {
            // The sheet hands back whole options, while the state keeps ids, which is also the
            // form that its chosen prop takes.
            setChosen(choices.map(({ id }) => id));
            close();
          }}
        />
      </Opened>
      <Piece name="CloseButton" about="in a box's corner" style={styles.corner}>
        <CloseButton onPress={close} />
      </Piece>
      <Opened name="shortToast" about="words, in milliseconds" onOpen={() => shortToast('确认成功')} />
      <Opened
        name="loadingToast"
        about="while something runs"
        onOpen={() => void loadingToast.during(new Promise(resolve => setTimeout(resolve, 1500)))}
      />
      <Opened
        name="DropDownSelectList"
        about="over its owner's area"
        onOpen={() => list.current?.switchModal()}
      >
        <View style={styles.area}>
          <Text style={styles.field}>账单</Text>
          <DropDownSelectList ref={list} data={types} />
        </View>
      </Opened>
      <Opened name="Overlay" about="dims its owner's area" onOpen={() => setOpen('Overlay')}>
        <View style={styles.area}>
          <Overlay visible={open === 'Overlay'} onPress={close} />
        </View>
      </Opened>
      <Opened
        name="GoodsStandardModal"
        about="useGoodsStandard opens it"
        onOpen={() => isReady && setOpen('GoodsStandardModal')}
      >
        {open === 'GoodsStandardModal' && <GoodsStandardModal skuId={20100} closeModal={close} />}
      </Opened>
    </>
  );
}

/**
 * `area` is the owner that DropDownSelectList and Overlay cover. Its fixed height gives them room,
 * and the hidden overflow clips whatever reaches beyond it.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', height: 40, paddingHorizontal: 16, backgroundColor: '#FFFFFF' },
  open: { color: '#0DAF52' },
  area: { height: 230, marginTop: 8, backgroundColor: '#FFFFFF', overflow: 'hidden' },
  corner: { height: 52, backgroundColor: '#FFFFFF' },
  entry: { padding: 16 },
  field: { padding: 12, fontSize: 16, color: '#333333' },
});

export default {
  name: 'showModal, AlertModal, EntrySheet, TextPanel, SheetBar, EntryBox, ChoiceSheet, ChoicesSheet, CloseButton, shortToast, loadingToast, DropDownSelectList, Overlay, GoodsStandardModal',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
