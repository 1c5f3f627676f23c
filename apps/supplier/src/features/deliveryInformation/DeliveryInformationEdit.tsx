/*
 * Edits the delivery terms of one warehouse: the `item` that was passed in, or a new entry. For an
 * entry with an id, the fields wait for its present state and are filled from that; a new entry
 * shows them at once. Saving and deleting address a warehouse by id, which an entry doesn't carry,
 * so the id is looked up by name among the loaded warehouses. On success the form emits an event
 * for the list and then goes back; on failure it stays open with the typed values.
 */
import type { ScreenProps } from '@zv/host';
import { Picker } from '@zv/legacy-kit';
import { loadingToast, shortToast } from '@zv/toasts';
import { type ComponentProps, useState } from 'react';
import { DeviceEventEmitter, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { halfWidth } from '../../core/format/numbers';
import { useStore } from '../../core/session/useStore';
import { Answered } from '../../ui/Answered';
import { ErrorInputItem } from '../../ui/form/ErrorInputItem';
import { useForm } from '../../ui/form/useForm';
import { NextButton } from '../../ui/NextButton';
import { NavBar } from '../../ui/page/NavBar';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { useAnswer } from '../../ui/useAnswer';
import { useBackKey } from '../../ui/useBackKey';
import { useSubmit } from '../../ui/useSubmit';
import {
  type DeliveryLimit,
  deleteDeliveryTerms,
  fetchDeliveryLimit,
  fetchWarehouses,
  saveDeliveryTerms,
  type Warehouse,
} from './api';
import { ConfirmDialog } from './ConfirmDialog';
import {
  type Field,
  messages,
  rulesOf,
  type Typed,
  termsDeleted,
  termsOf,
  termsSaved,
  typedOf,
} from './deliveryTerms';

/**
 * Tells the picker which properties of a `Warehouse` to show and to use as its value, so the
 * picker's value is a warehouse id.
 */
const names = { label: 'name', value: 'id', children: 'children' };
/** Shown while the warehouses load, since the form needs their ids. */
const tooEarly = '仓库加载中，请稍候再试';
const tell = (message: string) => shortToast(message, { position: 'center', duration: 2000 });

/**
 * Merges this screen's parameters into the host's interface, which gives `params.item` its type in
 * the component below.
 */
declare module '@zv/host' {
  interface ScreenParams {
    DeliveryInformationEdit: { item?: DeliveryLimit };
  }
}

/** The delivery terms of one warehouse: a new entry, or the given one. */
export function DeliveryInformationEdit({ history, params }: ScreenProps<'DeliveryInformationEdit'>) {
  // Kept from the first render, so this stays the entry that was opened for as long as the form is
  // mounted. A new entry is `{}`, and its missing `id` is what marks it as new.
  const [entry] = useState(params.item ?? {});
  const { userInfo } = useStore('userInfo');
  const asked = useAnswer(fetchWarehouses, [], { showsFailure: false });
  // Empty while the request runs and also after a failure. Code that must tell this from a loaded
  // list looks at `asked.answer` instead.
  const warehouses = asked.answer ?? [];
  /** Loads the warehouses again after a failure, so that the user needn't leave the form. */
  const wantWarehouses = () => void (!asked.isWaiting && !asked.answer && asked.reload());
  // Undefined until the user picks. From then on it goes before the entry's own warehouse when
  // saving, but deleting ignores it.
  const [picked, setPicked] = useState<Warehouse>();
  const [typed, setTyped] = useState(() => typedOf(entry));
  /** Loads the entry again: a colleague may have changed it since the list was loaded. */
  const present = useAnswer(() => fetchDeliveryLimit(entry), [], {
    waits: !entry.id,
    // If the entry is gone, `now` is null and the fields keep the values it was opened with, so
    // that they can be saved again.
    onAnswer: now => now && setTyped(typedOf(now)),
  });
  // Compared with `null` exactly: undefined means that there is no answer yet or that the request
  // was refused, and neither shows that the entry was deleted.
  const isGone = present.answer === null;
  // A new entry and one that is already gone leave nothing to delete, so the button in the bar is
  // left out for both.
  const canRemove = Boolean(entry.id) && !isGone;
  const [isAsking, setAsking] = useState(false);
  // While the question is open, the back key closes the question and not the form.
  useBackKey(isAsking, () => setAsking(false));
  // On a small phone an amount needs the whole line.
  const amount: Partial<typeof halves> = useWindowDimensions().width < 360 ? {} : halves;

  /** The warehouse may have been renamed since the list was loaded. */
  const ownName = (present.answer ?? entry).warehouseName;
  /** An entry has only its warehouse's name, but the server needs the id. */
  const ownId = warehouses.findLast(({ name }) => name === ownName)?.id;
  const warehouseName = picked?.name ?? ownName ?? '';
  const form = useForm(rulesOf(warehouseName, typed));
  /** Without the list of warehouses, the id of the entry's warehouse is unknown. */
  function areMissing() {
    // A reload that starts here can't help the present attempt, because `asked` still holds the
    // state of this render. The caller therefore stops, and the user presses again once the
    // warehouses have arrived.
    wantWarehouses();
    if (!asked.answer) tell(tooEarly);
    return !asked.answer;
  }
  const creatorMobile = () => userInfo.passportPhone ?? '';

  const [save] = useSubmit(async () => {
    // Has to come before `termsOf`, which converts with `Number` and would silently turn an empty
    // amount into 0.
    const mistake = form.check();
    if (mistake) return tell(mistake);
    // A picked warehouse brings its own id. Only the entry's own warehouse has to be looked up in
    // the loaded list.
    if (!picked && areMissing()) return;
    const id = picked?.id ?? ownId ?? '';
    const terms = termsOf(typed);
    if (!(await loadingToast.during(saveDeliveryTerms(id, terms, creatorMobile())))) return;
    // Another warehouse has an entry of its own, whose id is unknown here.
    DeviceEventEmitter.emit(termsSaved, { id: picked ? undefined : entry.id, warehouseName, ...terms });
    history.goBack();
  });

  function askToRemove() {
    // Asks again while the question is being shown, so that a list that failed to load may be
    // there by the time the user confirms.
    wantWarehouses();
    setAsking(true);
  }
  const [remove] = useSubmit(async () => {
    // Closed before the checks, so that each outcome, a refusal included, leaves the user on the
    // form and not on the question.
    setAsking(false);
    // Comes before the test of `ownId`: with no list loaded, the id is undefined too, and the user
    // would be told that the warehouse doesn't exist.
    if (areMissing()) return;
    // Removes the entry that was opened, even if the user has picked another warehouse since.
    if (ownId === undefined) return tell('未找到该仓库，无法删除');
    if (!(await loadingToast.during(deleteDeliveryTerms(ownId, creatorMobile())))) return;
    DeviceEventEmitter.emit(termsDeleted, entry.id);
    history.goBack();
  });

  const row = (field: Field) => form.row(field, messages[field]);
  const input = (field: keyof Typed): ComponentProps<typeof ErrorInputItem> => ({
    ...row(field),
    placeholder: '请输入',
    textAlign: 'right',
    value: typed[field],
    // Full-width input is converted as it is typed, so １２。５ becomes 12.5. The unit is free text
    // and stays as it is.
    onChange: text =>
      setTyped(before => ({ ...before, [field]: field === 'minimumUnit' ? text : halfWidth(text) })),
  });

  // Used by both branches below: `Answered` takes it for an entry that is being loaded, and a new
  // entry calls it directly, as there is no request to wait for.
  const fields = () => (
    <>
      {isGone && <Text style={[blocks.grey, styles.gone]}>该配送信息已被删除，保存后将重新添加</Text>}
      <View style={styles.rows}>
        <Picker
          data={[warehouses]}
          fieldNames={names}
          value={picked?.id ?? ownId}
          hitSlop={0}
          onOpen={areMissing}
          onOk={(_ids, [warehouse]) => setPicked(warehouse as Warehouse)}
        >
          <ErrorInputItem
            {...row('warehouse')}
            editable={false}
            labelNumber={6}
            textAlign="right"
            arrow="right"
            placeholder="请选择仓库"
            value={warehouseName}
            unEditableStyle={warehouseName ? styles.name : styles.hint}
          >
            选择仓库名称
          </ErrorInputItem>
        </Picker>
        <ErrorInputItem {...input('deliveryDuration')} keyboardType="numeric" labelNumber={6} extra="天">
          添加送货时长
        </ErrorInputItem>
        <View style={amount.row}>
          <View style={amount.first}>
            <ErrorInputItem {...input('minimumNum')} labelNumber={5}>
              添加起送量
            </ErrorInputItem>
          </View>
          <View style={amount.second}>
            <ErrorInputItem {...input('minimumUnit')}>起送单位</ErrorInputItem>
          </View>
        </View>
        <ErrorInputItem {...input('minimumMoney')} labelNumber={6} extra="元">
          添加起送金额
        </ErrorInputItem>
      </View>
      <NextButton style={styles.save} textStyle={styles.saveText} onPress={save}>
        保存
      </NextButton>
    </>
  );

  return (
    <View style={blocks.page}>
      <NavBar
        title="配送信息维护"
        leftEvent={() => history.goBack()}
        rightBtn={canRemove ? '删除' : undefined}
        rightBtnStyle={styles.delete}
        rightEvent={canRemove ? askToRemove : undefined}
      />
      <ScrollView {...form.page} contentContainerStyle={styles.content}>
        {entry.id ? <Answered asked={present}>{fields}</Answered> : fields()}
      </ScrollView>
      <ConfirmDialog
        visible={isAsking}
        title="确认删除"
        buttons={[
          { text: '取消', onPress: () => setAsking(false) },
          { text: '确认', onPress: remove },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  delete: { fontSize: 15, color: '#333333' },
  content: { flexGrow: 1 },
  gone: { paddingTop: 10, paddingHorizontal: 15 },
  rows: { marginTop: 10, backgroundColor: '#FFFFFF' },
  name: { color: '#333333' },
  hint: { color: '#757575' },
  save: { margin: 10, marginTop: 20, borderRadius: 4, backgroundColor: color.theme },
  saveText: { fontSize: 16 },
});

/**
 * Applies from a window width of 360 upwards. Below that `amount` is `{}`, so the quantity and its
 * unit stand under each other, each across the whole line.
 */
const halves = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Its label is longer.
  first: { flex: 1.1 },
  second: { flex: 1, borderLeftWidth: 1, borderLeftColor: '#EEEEEE' },
});
